const { createHash } = require('node:crypto');
const fs = require('node:fs');
const babel = require('@react-native/metro-babel-transformer');
const { glyphModule } = require('./glyph.js');
const { settings } = require('./settings.js');

exports.transform = (file) => babel.transform(file.filename.endsWith('.svg') ? { ...file, src: glyphModule(file.src) } : file);

// Other settings, or another way to read glyphs, give other code.
exports.getCacheKey = () =>
  createHash('sha1')
    .update(babel.getCacheKey())
    .update(JSON.stringify(settings()))
    .update(fs.readFileSync(require.resolve('./glyph.js')))
    .digest('hex');
