/*
 * Spells out the looks of a toggle for each combination of variant, size, status and option, all
 * from one function. `toggleTheme` turns the nested keys of `ToggleRecord` into the flags of
 * `ToggleState` and calls the given function once for each of the 16 combinations. This happens
 * when the record is built, so reading a look later is a plain lookup.
 */
import type { StyleRecord } from '#styles/types.ts';
import { overshoot } from './overshoot.ts';
import type { StyleSlot } from './styleSlot.ts';

export type ToggleVariant = 'light' | 'dark';
export type ToggleSize = 'medium' | 'small';
export type ToggleStatus = 'default' | 'disabled';
export type ToggleOption = 'on' | 'off';

type Slide = { transform: { translateX: { duration: number; value: number; easing: typeof overshoot } } };
export type ToggleLook = {
  container: StyleSlot;
  track: StyleSlot;
  thumb: StyleSlot & { root: { styles: StyleRecord; animation: Slide } };
  /** Where the loading animation stands while the toggle is on or off. */
  loaderContainer?: Record<ToggleOption, StyleRecord>;
  loaderAnimation?: { styles: StyleRecord; resizeMode: 'contain' | 'cover' };
};
export type ToggleRecord = Record<ToggleVariant, Record<ToggleSize, Record<ToggleStatus, Record<ToggleOption, ToggleLook>>>>;

export type ToggleState = { isDark: boolean; isSmall: boolean; isDisabled: boolean; isOn: boolean };

/**
 * For example, `dark.small.disabled.on` holds the result of `look` for a state whose four flags
 * are all true, and `light.medium.default.off` the one where all are false.
 */
export const toggleTheme = (look: (state: ToggleState) => ToggleLook): ToggleRecord => {
  // The spread gives each call a state object of its own, so a `look` that changed its argument
  // would not affect its neighbour.
  const options = (state: Omit<ToggleState, 'isOn'>) => ({ on: look({ ...state, isOn: true }), off: look({ ...state, isOn: false }) });
  const statuses = (state: Pick<ToggleState, 'isDark' | 'isSmall'>) => ({
    default: options({ ...state, isDisabled: false }),
    disabled: options({ ...state, isDisabled: true }),
  });
  const sizes = (isDark: boolean) => ({ medium: statuses({ isDark, isSmall: false }), small: statuses({ isDark, isSmall: true }) });
  return { light: sizes(false), dark: sizes(true) };
};

/** The knob's way to its place. */
export const slide = (value: number): Slide => ({ transform: { translateX: { duration: 300, value, easing: overshoot } } });
