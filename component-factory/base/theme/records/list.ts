/*
 * Builds row padding from two spacing steps and derives both the record type and the mode names
 * from the result, so a key added under item widens ListMode by itself.
 */
import type { BrandTokens } from '../builders.ts';

/** A row's padding by its mode. */
export const listTheme = ({ spacing: { s6, s7 } }: BrandTokens) => ({
  item: {
    inbox: { paddingTop: s6, paddingRight: s6, paddingBottom: s6, paddingLeft: s6 },
    fullscreen: { paddingTop: s6, paddingRight: s7, paddingBottom: s6, paddingLeft: s7 },
  },
});

export type ListRecord = ReturnType<typeof listTheme>;
export type ListMode = keyof ListRecord['item'];
