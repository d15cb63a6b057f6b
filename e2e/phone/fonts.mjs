// How wide letters are in the fonts that the bank's application installs.
import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { memoize } from 'es-toolkit/function';
import { parse } from 'opentype.js/dist/opentype.mjs';

/** The files of the fonts, by the names that the application gives them. */
const files = {};
for (const theme of ['aurelle', 'solenne']) {
  const list = readFileSync(new URL(`../../component-factory/theme-${theme}/assets/fonts.ts`, import.meta.url), 'utf8');
  const paths = Object.fromEntries(Array.from(list.matchAll(/import (\w+) from '(.+)'/g), ([, variable, path]) => [variable, path]));
  for (const [, name, variable] of list.matchAll(/'(.+)': (\w+)/g)) files[name] = fileURLToPath(import.meta.resolve(paths[variable]));
}

/** The sizes in a font, in parts of the letters' size. A text without one of its own gets the phone's, which is about as wide as Figtree. */
export const fontOf = memoize((name) => {
  const font = parse(readFileSync(files[name] ?? files['Figtree-Regular']), { lowMemory: true });
  return {
    height: (font.ascender - font.descender) / font.unitsPerEm,
    widthOf: memoize((letter) => font.charToGlyph(letter).advanceWidth / font.unitsPerEm),
  };
});
