import { type Glyph, glyphs } from '../../glyphs.ts';

const toAddress = (svg: string) => `data:image/svg+xml;base64,${btoa(svg)}`;

/** A picture with one sign on it, as an address. */
export const picture = (glyph: Glyph, hue: number, height = 360): string => {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="640" height="${height}" viewBox="0 ${180 - height / 2} 640 ${height}">
<linearGradient id="g" x2="1" y2="1"><stop stop-color="hsl(${hue},60%,56%)"/><stop offset="1" stop-color="hsl(${hue + 40},65%,34%)"/></linearGradient>
<path fill="url(#g)" d="M0 ${180 - height / 2}h640v${height}H0z"/><circle cx="320" cy="180" r="112" fill="#fff" opacity=".16"/>
<path fill="#fff" transform="translate(240 100) scale(.625)" d="${glyphs[glyph]}"/></svg>`;
  return toAddress(svg);
};

/** A company's sign on its colour, as an address. */
export const logo = (glyph: Glyph, hue: number): string =>
  toAddress(`<svg xmlns="http://www.w3.org/2000/svg" width="96" height="96" viewBox="0 0 96 96">
<path fill="hsl(${hue},60%,45%)" d="M0 0h96v96H0z"/><path fill="#fff" transform="translate(16 16) scale(.25)" d="${glyphs[glyph]}"/></svg>`);
