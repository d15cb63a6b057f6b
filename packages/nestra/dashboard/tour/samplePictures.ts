/*
 * Draws the pictures of the tour's two vaults as SVG text and turns them into data URIs when the
 * module loads, so no image file is needed. The brands share the drawings and differ in the two
 * colours.
 */
import { VaultType } from '#enums/VaultType.ts';

/**
 * HUE isn't a colour but a mark that picture replaces.
 */
const COIN = '<circle cx="160" cy="84" r="27" fill="#fff"/><path d="M160 70v28" stroke="HUE" stroke-width="7" stroke-linecap="round"/>';
const PIG =
  '<path fill="#fff" d="M92 178c0-36 32-60 72-60 14 0 27 3 38 9 8-8 18-12 28-12l-5 29c7 7 12 15 14 24h15v36h-20c-5 9-12 16-21 22v28h-31v-16a118 118 0 0 1-40 0v16h-31v-29c-12-9-19-23-19-47z"/><circle cx="206" cy="164" r="7" fill="HUE"/><path d="M142 140a64 64 0 0 1 38 0" fill="none" stroke="HUE" stroke-width="8" stroke-linecap="round"/>';
const LIFEBUOY =
  '<g fill="none" stroke-width="44"><circle cx="160" cy="160" r="70" stroke="#fff"/><circle cx="160" cy="160" r="70" stroke="HUE" stroke-dasharray="40 70" stroke-dashoffset="20"/></g>';

const picture = (drawing: string, light: string, dark: string): string => {
  const background = `<defs><linearGradient id="a" x2="1" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient></defs><path fill="url(#a)" d="M0 0h320v320H0z"/>`;
  // Replaces every HUE, as a drawing can have several. The drawing shrinks to 0.7 and moves by 48,
  // so its middle at x = 160 stays there: 160 × 0.7 + 48 = 160.
  const document = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 320 320">${background}<g transform="translate(48 14) scale(.7)">${drawing.replaceAll('HUE', dark)}</g></svg>`;
  // btoa takes no characters above code 255, so drawings and colours have to keep to that.
  return `data:image/svg+xml;base64,${btoa(document)}`;
};

/** Of the tour's two vaults, in each brand. */
export const samplePictures = {
  tvq: {
    [VaultType.MoneyBox]: picture(COIN + PIG, '#E58FB0', '#B23A6E'),
    [VaultType.EmergencyFund]: picture(LIFEBUOY, '#7FB8D6', '#2B6C95'),
  },
  qx: {
    [VaultType.MoneyBox]: picture(COIN + PIG, '#F2B56B', '#B8662A'),
    [VaultType.EmergencyFund]: picture(LIFEBUOY, '#78C2B4', '#22776B'),
  },
};
