const { createHash } = require('node:crypto');
const fs = require('node:fs');
const { transformSync } = require('@babel/core');
const babel = require('@react-native/metro-babel-transformer');
const { glyphModule } = require('./glyph.js');
const { settings } = require('./settings.js');

const PAGE_SCRIPT = /\.page\.js$|pdfjs-dist.+\.mjs$/;
/** The web views of older iPhones don't know static blocks. */
const FOR_WEB_VIEWS = {
  plugins: [require.resolve('@babel/plugin-transform-class-static-block')],
  configFile: false,
  babelrc: false,
  compact: true,
};

/** A script for a web view comes as its text. Plain characters alone take half the room in a phone's bundle. */
const scriptModule = (script) => {
  const text = transformSync(script, FOR_WEB_VIEWS).code.replace(
    /[\u0080-\uffff]/g,
    (character) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );
  return `export default ${JSON.stringify(text)};`;
};

const sourceOf = ({ filename, src }) => {
  if (filename.endsWith('.svg')) return glyphModule(src);
  return PAGE_SCRIPT.test(filename) ? scriptModule(src) : src;
};

exports.transform = (file) => babel.transform({ ...file, src: sourceOf(file) });

// Other settings, or another way to read glyphs, give other code.
exports.getCacheKey = () =>
  createHash('sha1')
    .update(babel.getCacheKey())
    .update(JSON.stringify(settings()))
    .update(fs.readFileSync(require.resolve('./glyph.js')))
    .digest('hex');
