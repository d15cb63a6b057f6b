const { inlineSettings } = require('./scripts/settings.js');

module.exports = (api) => {
  const isTest = api.env('test');
  return {
    presets: ['module:@react-native/babel-preset'],
    plugins: [...(isTest ? [] : [inlineSettings]), 'react-native-worklets/plugin'], // the last must stay last
  };
};
