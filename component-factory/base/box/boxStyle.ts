import { convertText } from '#styles/convertText.ts';
import { putStyles } from '#styles/cssToNativeStyle.ts';
import { keepByValue } from '#styles/keepByValue.ts';
import { n, pxToNumber } from '#styles/lengths.ts';
import { type NativeEntries, putEntries } from '#styles/NativeEntries.ts';
import { putSx } from '#styles/sxEntries.ts';
import type { NativeStyle, StyleRecord, SxRecord } from '#styles/types.ts';
import type { DesignSystemTheme } from '#theme/types.ts';

/** Only the box as a whole has a shadow; these entries never reach the view one by one. */
const withoutShadow = ({
  boxShadow: _boxShadow,
  elevation: _elevation,
  shadowColor: _shadowColor,
  shadowOffset: _shadowOffset,
  shadowRadius: _shadowRadius,
  shadowOpacity: _shadowOpacity,
  ...rest
}: StyleRecord): StyleRecord => rest;

const grow = (length: unknown, by: number): number | undefined => {
  if (typeof length === 'number') return length + by;
  return typeof length === 'string' && /^\d+(\.\d+)?(px)?$/.test(length) ? pxToNumber(length) + by : undefined;
};

/** Makes the box larger by its border, which then lies outside its content. */
const borderGrowth = (styles: StyleRecord, native: StyleRecord): StyleRecord => {
  const { borderWidth, border, width, height, borderRadius } = { ...styles, ...native };
  const line = n(borderWidth ?? border);
  if (line === 0) return {};
  return { width: grow(width, 2 * line), height: grow(height, 2 * line), borderRadius: grow(borderRadius, line) };
};

const putShadow = (entries: NativeEntries, styles: StyleRecord, native: StyleRecord): void => {
  const boxShadow = entries.boxShadow ?? native.boxShadow ?? styles.boxShadow;
  const elevation = native.elevation ?? styles.elevation;
  if (boxShadow === undefined) return;
  entries.boxShadow = boxShadow;
  if (elevation !== undefined) putEntries(entries, convertText('elevation', String(elevation)));
};

/** A box's records, the later ones on top: `styles`, `native.styles` (above all), `sx` or its parts. */
export type BoxRecords = readonly [styles?: StyleRecord, native?: StyleRecord, ...sx: (SxRecord | undefined)[]];
export type BoxKind = `${'box' | 'vertical scroll' | 'horizontal scroll'}${'' | ' with an outer border'}`;

const build = (theme: DesignSystemTheme, kind: BoxKind, [styles = {}, native = {}, ...sx]: BoxRecords): NativeStyle => {
  const entries: NativeEntries = { flexDirection: 'row' };
  putStyles(entries, withoutShadow(styles));
  if (kind.endsWith('border')) putStyles(entries, borderGrowth(styles, native));
  for (const part of sx) if (part) putSx(entries, theme, part);
  putStyles(entries, withoutShadow(native));
  putShadow(entries, styles, native);
  if (!kind.startsWith('box')) {
    // In a column the content would be as narrow as the box, and a phone would not scroll it sideways.
    entries.flexDirection = kind.startsWith('horizontal') ? 'row' : 'column';
    entries.pointerEvents = entries.pointerEvents === 'none' ? 'none' : 'auto';
  }
  return entries;
};

/** The one native style of a box. Equal records give the same object. */
export const boxStyle = (theme: DesignSystemTheme, kind: BoxKind, records: BoxRecords): NativeStyle =>
  keepByValue(theme, kind, records, () => build(theme, kind, records));
