import { type Glyph, glyphs } from '../glyphs.ts';

/** A category's picture: its glyph, light on a colour, above the place of a name. */
export const categoryPicture = (glyph: Glyph, hue: number): string => {
  const document = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 320 320">
<defs><linearGradient id="sky" x1="0" y1="0" x2="1" y2="1"><stop stop-color="hsl(${hue},62%,66%)"/><stop offset="1" stop-color="hsl(${hue + 28},58%,40%)"/></linearGradient></defs>
<path fill="url(#sky)" d="M0 0h320v320H0z"/><circle cx="252" cy="66" r="104" fill="#fff" opacity=".14"/><circle cx="36" cy="300" r="120" fill="#fff" opacity=".1"/>
<path fill="#fff" opacity=".94" transform="translate(100 46) scale(.47)" d="${glyphs[glyph]}"/></svg>`;
  return `data:image/svg+xml;base64,${btoa(document)}`;
};
