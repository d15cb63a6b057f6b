/*
 * Turns style records written with short names and theme tokens into native entries, collected in
 * an object that the caller passes in and these functions change. putSx sends shadows to putShadow
 * and other entries through LONG_NAMES to putLong. There a function is called first, then a text
 * is looked up in the theme by the kind of entry it is for, and a text that remains goes to
 * convertText. resolveColor does the same for a single colour, without any entries.
 */
import { getThemeColor, getThemeColorWithAlpha } from '#theme/access/getThemeColor.ts';
import type { ColorValue, ElementSizeKey, PlainColor } from '#theme/tokens.ts';
import type { DesignSystemTheme } from '#theme/types.ts';
import { convertText, isWebOnly } from './convertText.ts';
import { type NativeEntries, putEntries, putEntry } from './NativeEntries.ts';
import type { AlphaResolver, SxColor } from './types.ts';

/**
 * One short name may fill several entries: size: 40 is put once as width and once as height. A
 * name that isn't listed stands for itself.
 */
const LONG_NAMES: Readonly<Record<string, readonly string[] | undefined>> = {
  w: ['width'],
  h: ['height'],
  size: ['width', 'height'],
  bg: ['backgroundColor'],
  br: ['borderRadius'],
  radius: ['borderRadius'],
  btlr: ['borderTopLeftRadius'],
  btrr: ['borderTopRightRadius'],
  bblr: ['borderBottomLeftRadius'],
  bbrr: ['borderBottomRightRadius'],
  m: ['margin'],
  mt: ['marginTop'],
  mb: ['marginBottom'],
  ml: ['marginLeft'],
  mr: ['marginRight'],
  mh: ['marginHorizontal'],
  mv: ['marginVertical'],
  p: ['padding'],
  pt: ['paddingTop'],
  pb: ['paddingBottom'],
  pl: ['paddingLeft'],
  pr: ['paddingRight'],
  ph: ['paddingHorizontal'],
  pv: ['paddingVertical'],
  px: ['paddingHorizontal'],
  py: ['paddingVertical'],
};

const PILL = 9999;
type Table = Readonly<Record<string, string | number | undefined>>;

const sizeOf = (theme: DesignSystemTheme, key: string) =>
  (theme.elementSize as Readonly<Record<string, { container: number } | undefined>>)[key]?.container;

/** What a token stands for, which depends on the entry that it is given to. */
const tokenReaders: readonly [RegExp, (theme: DesignSystemTheme, token: string) => string | number | undefined][] = [
  [/color$|^background$/i, (theme, token) => getThemeColor(token as ColorValue, theme.palette)],
  [/^((min|max)?(width|height))$/i, sizeOf],
  [/^(margin|padding)|gap$/i, (theme, token) => (theme.spacing as Table)[token] ?? sizeOf(theme, token)],
  [/radius$/i, (theme, token) => (token === 'full' ? PILL : (theme.borderRadius as Table)[token])],
  [/^opacity$/, (theme, token) => theme.opacity[token]],
  [/^fontSize$/, (theme, token) => (theme.typography.sizes as Table)[token]],
];

/**
 * The first reader whose pattern fits the name decides. A token it doesn't know stays as written,
 * so "12px" passes through as text.
 */
const readToken = (theme: DesignSystemTheme, name: string, token: string) =>
  tokenReaders.find(([names]) => names.test(name))?.[1](theme, token) ?? token;

const withAlphaOf =
  ({ palette }: DesignSystemTheme): AlphaResolver =>
  (token, alpha) =>
    getThemeColorWithAlpha(token, palette, alpha);

/**
 * A function may return a token or a finished colour, since its result goes through getThemeColor
 * too.
 */
export const resolveColor = (theme: DesignSystemTheme, color: SxColor): PlainColor =>
  getThemeColor(typeof color === 'function' ? color(withAlphaOf(theme), theme) : color, theme.palette);

type Member = (resolve: unknown, theme: DesignSystemTheme) => unknown;
/** A colour is worked out from the palette, a length from the element sizes. */
const callMember = (theme: DesignSystemTheme, name: string, member: Member): unknown =>
  member(/color$|^background$/i.test(name) ? withAlphaOf(theme) : (key: ElementSizeKey) => theme.elementSize[key], theme);

const putLong = (entries: NativeEntries, theme: DesignSystemTheme, name: string, given: unknown): void => {
  // What a function returns is treated like a written value, so it may be a token as well.
  const value = typeof given === 'function' ? callMember(theme, name, given as Member) : given;
  if (value === undefined || value === null) return;
  // Numbers skip the token lookup. For borderRadius, "full" becomes the number 9999 and is put
  // directly, while "8px" stays a text for convertText.
  const known = typeof value === 'string' ? readToken(theme, name, value) : value;
  if (typeof known === 'string') putEntries(entries, convertText(name, known));
  else if (!isWebOnly(name)) putEntry(entries, name, known);
};

const putShadow = (entries: NativeEntries, theme: DesignSystemTheme, shadow: unknown): void => {
  // An unknown shadow name gives undefined, which Object.assign ignores, so no entry is added.
  const token = typeof shadow === 'string' ? (theme.shadows.tokens as Readonly<Record<string, object | undefined>>)[shadow] : shadow;
  Object.assign(entries, token);
};

/** Adds a record's entries, their tokens and short names resolved over the theme. */
export const putSx = (entries: NativeEntries, theme: DesignSystemTheme, sx: object): void => {
  for (const [name, value] of Object.entries(sx)) {
    if (name === 'shadow') putShadow(entries, theme, value);
    else for (const long of LONG_NAMES[name] ?? [name]) putLong(entries, theme, long, value);
  }
};
