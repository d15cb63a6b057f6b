/*
 * Types for a round button's look, plus a ready size table. Colours are reached by variant,
 * elevation, appearance and then status, and the last two levels are partial, so a combination may
 * have no entry.
 */
import type { StyleRecord } from '#styles/types.ts';
import type { ElementSizeKey, PlainColor } from '../tokens.ts';

export type RoundButtonSize = 'small' | 'medium' | 'large' | 'xLarge';
export type RoundButtonVariant = 'light' | 'dark';
export type RoundButtonElevation = 'flat' | 'shadow';
/**
 * Expands to eight names: primary and secondary with three steps each, and tertiary with two, as
 * tertiary-50 is not a valid name.
 */
export type RoundButtonAppearance = `${'primary' | 'secondary'}-${50 | 100 | 200}` | `tertiary-${100 | 200}`;
export type RoundButtonStatus = 'default' | 'hover' | 'selected' | 'pressed' | 'disabled';

type Disc = { container: { styles: StyleRecord } };
type PerPlatform = { native?: Disc; web?: Disc };

/**
 * The shared container is required; native and web may each bring their own container as well.
 */
export type RoundButtonState = Disc & PerPlatform & { icon: { svgProps: { fill: PlainColor } } };
export type RoundButtonStates = Partial<Record<RoundButtonStatus, RoundButtonState>>;
export type RoundButtonAppearances = Partial<Record<RoundButtonAppearance, RoundButtonStates>>;

export type RoundButtonRecord = {
  size: Record<RoundButtonSize, { size: ElementSizeKey } & Partial<Disc> & PerPlatform>;
} & Record<RoundButtonVariant, Record<RoundButtonElevation, RoundButtonAppearances>>;

/**
 * Each button size maps to the element size of the same name, with no container or platform styles
 * added.
 */
export const roundButtonSizes: RoundButtonRecord['size'] = {
  small: { size: 'small' },
  medium: { size: 'medium' },
  large: { size: 'large' },
  xLarge: { size: 'xLarge' },
};
