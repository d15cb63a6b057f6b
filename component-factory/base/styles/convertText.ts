/*
 * Turns one style-sheet entry into native ones. convertText looks the text up in a cache or
 * converts it anew, and convertSafely turns a failure into no entries. convert tries its cases
 * from top to bottom, where the first match wins, and what none of them takes goes to
 * css-to-react-native. Callers share the cached results, so they must copy from them and not
 * change them.
 */
import { getStylesForProperty } from 'css-to-react-native';
import { Dimensions } from 'react-native';
import { backgroundImageKey } from './backgroundImageKey';
import { createCache } from './createCache.ts';
import type { NativeEntries } from './NativeEntries.ts';

const ROOT_FONT_SIZE = 16;
const NOTHING: NativeEntries = {};

/** Native views read these texts themselves. */
const AS_THEY_ARE = /^(boxShadow|transform|transformOrigin|filter|fontWeight)$/;
/**
 * The last part matches anywhere in a name, which drops nested selectors such as 'a:visited';
 * ignoring case also catches 'WebkitLineClamp', as toCamelCase writes it.
 */
const WEB_ONLY = /^(transition|animation|outline|will|cursor$|userSelect$|whiteSpace$|word|textOverflow$|boxSizing$|scroll|webkit)|[:&@]/i;
const WEB_VALUE = /^(inherit|initial|unset|revert|(fit|min|max)-content)$|calc\(/;
/** One word means several entries here. */
const SHORTHAND = /^(flex|flexFlow|border|background|textDecoration|placeContent)$/;
const NUMBER = /^-?[\d.]+(px)?$/;
const VIEWPORT = /^(-?[\d.]+)d?v([hw])$/;
const IN_VIEWPORTS = /[\d.]d?v[hw]\b/;
const WORD = /^[^\s,]+$|^(rgb|hsl)a?\([^)]*\)$/;

const positions: Readonly<Record<string, string | undefined>> = { fixed: 'absolute', sticky: 'relative' };
const displays: Readonly<Record<string, string | undefined>> = { none: 'none', contents: 'contents' };

/**
 * With a window 800 high '75vh' gives 600, and '1.5rem' gives 24; '50%' and 'auto' stay text.
 */
const toLength = (text: string): number | string => {
  if (NUMBER.test(text)) return Number.parseFloat(text);
  if (text.endsWith('rem')) return Number.parseFloat(text) * ROOT_FONT_SIZE;
  const [, share, axis] = VIEWPORT.exec(text) ?? [];
  if (share === undefined) return text;
  const { width, height } = Dimensions.get('window');
  return (Number(share) / 100) * (axis === 'h' ? height : width);
};

const convertBorderSide = (name: string, text: string): NativeEntries => {
  const { borderWidth, borderColor, borderStyle } = getStylesForProperty('border', text);
  return { [`${name}Width`]: borderWidth, [`${name}Color`]: borderColor, borderStyle };
};

const convertGap = (text: string): NativeEntries => {
  const [rowGap = 0, columnGap = rowGap] = text.split(/\s+/).map(toLength);
  return { rowGap, columnGap };
};

const convert = (name: string, text: string): NativeEntries => {
  if (WEB_ONLY.test(name) || WEB_VALUE.test(text) || text === '') return NOTHING;
  if (AS_THEY_ARE.test(name)) return { [name]: text };
  if (name === 'fontFamily') return { fontFamily: text.split(',')[0]?.replace(/['"]/g, '') };
  if (name === 'backgroundImage') return { [backgroundImageKey]: text };
  if (name === 'background' && text.includes('gradient(')) return { [backgroundImageKey]: text };
  if (name === 'position') return { position: positions[text] ?? text };
  if (name === 'display') return { display: displays[text] ?? 'flex' };
  if (/^border(Top|Right|Bottom|Left)$/.test(name)) return convertBorderSide(name, text);
  // A single word keeps its name: '8px' for padding gives one padding entry, while '8px 16px' goes
  // on to the library and gives four sides.
  if (!SHORTHAND.test(name) && WORD.test(text)) return { [name]: toLength(text) };
  if (name === 'gap') return convertGap(text);
  // The library makes numbers of px alone, so other lengths are rewritten first: '0 5vw' on a
  // window 400 wide becomes '0 20px'.
  return getStylesForProperty(
    name,
    text.replace(/[\d.-]+(rem|d?v[hw])\b/g, (length) => `${toLength(length)}px`),
  );
};

const convertSafely = (name: string, text: string): NativeEntries => {
  try {
    return convert(name, text);
  } catch {
    if (__DEV__) console.warn(`No native style for ${name}: ${text}`);
    return NOTHING;
  }
};

/**
 * Failed texts are kept too, as no entries, so their warning doesn't come back at every drawing.
 * Texts with viewport units bypass the cache because the window can change size.
 */
const cached = createCache<NativeEntries>(4000);

/** The native entries of one entry written as in a style sheet; none for what only a web page understands. */
export const convertText = (name: string, text: string): Readonly<NativeEntries> =>
  IN_VIEWPORTS.test(text) ? convertSafely(name, text.trim()) : cached(`${name}:${text}`, () => convertSafely(name, text.trim()));

export const isWebOnly = (name: string): boolean => WEB_ONLY.test(name);
