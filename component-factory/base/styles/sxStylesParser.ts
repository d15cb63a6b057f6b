import { breakpointNow } from '#platform/useDevice.ts';
import type { DesignSystemTheme } from '#theme/types.ts';
import { keepByValue } from './keepByValue.ts';
import type { NativeEntries } from './NativeEntries.ts';
import { partsOf } from './responsive.ts';
import { putSx } from './sxEntries.ts';
import type { NativeStyle, Sx, SxRecord } from './types.ts';

/** Lays the records over each other, the later ones on top. */
export const parseSxParts = (theme: DesignSystemTheme, parts: readonly SxRecord[]): NativeStyle =>
  keepByValue(theme, 'sx', parts, () => {
    const entries: NativeEntries = {};
    for (const part of parts) putSx(entries, theme, part);
    return entries;
  });

/** The native styles of a record over a theme. Equal records give the same object. */
export const sxStylesParser = (theme: DesignSystemTheme, sx: Sx = {}): NativeStyle => parseSxParts(theme, partsOf(sx, breakpointNow()));
