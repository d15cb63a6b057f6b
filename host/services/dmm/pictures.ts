import { type Glyph, glyphs } from '../glyphs.ts';

const svg = (size: number, content: string): string => {
  const document = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${size} ${size}" fill="currentColor">${content}</svg>`;
  return `data:image/svg+xml;base64,${btoa(document)}`;
};

export const glyphPicture = (glyph: Glyph): string => svg(256, `<path d="${glyphs[glyph]}"/>`);

const hueOf = (name: string) => Array.from(name).reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 360, 7);

/** A disc with the first letter of a merchant or bank. */
export const logo = (name: string): string =>
  svg(
    40,
    `<rect width="40" height="40" fill="hsl(${hueOf(name)},55%,42%)"/><text x="20" y="27" font-family="sans-serif" font-size="20" font-weight="600" text-anchor="middle" fill="#fff">${name.normalize('NFD')[0]}</text>`,
  );
