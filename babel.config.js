const { inlineSettings } = require('./scripts/settings.js');

// Metro loads a glyph when it is drawn; a test that imports a theme must not load both sets whole either.
const lazyIcons = {
  test: /component-factory\/icons\/\w+\/index\.ts$/,
  presets: [['module:@react-native/babel-preset', { lazyImportExportTransform: () => true }]],
};

module.exports = (api) => {
  const isTest = api.env('test');
  return {
    presets: ['module:@react-native/babel-preset'],
    overrides: isTest ? [lazyIcons] : [],
    plugins: [...(isTest ? [] : [inlineSettings]), 'react-native-worklets/plugin'], // the last must stay last
  };
};
