/*
 * Holds shared scales for gradient angles, opacity and breakpoints, and turns models of shadows,
 * gradients and transitions into style values. Where an opacity is given, colorWithAlpha puts it
 * in place of the colour's own.
 */
import { colorWithAlpha } from './colors.ts';
import type { OpacityToken, ShadowModel, ShadowToken } from '../tokens.ts';
import type { Transition } from '../types.ts';

/**
 * Degrees as CSS counts them: 0 points up and the angle grows clockwise.
 */
export const GradientAnglesOptions = { toTop: 0, toTopRight: 45, toRight: 90, toBottomRight: 135, toBottom: 180, toLeft: 270 } as const;
/**
 * In a loop over the keys '100' comes first, since JavaScript puts integer-like keys before the
 * others.
 */
export const OpacityTheme = {
  '000': 0,
  '010': 0.1,
  '020': 0.2,
  '030': 0.3,
  '040': 0.4,
  '050': 0.5,
  '060': 0.6,
  '070': 0.7,
  '080': 0.8,
  '090': 0.9,
  '100': 1,
} as const satisfies Record<OpacityToken, number>;
/**
 * Tablet and laptop begin one pixel after the limits 767 and 1023 below, so the two tables have to
 * change together.
 */
export const MediaBreakpoints = { mobileSmall: 320, mobile: 375, mobileLarge: 480, tablet: 768, laptop: 1024, desktop: 1440 } as const;
/** The widest phone and the widest tablet. */
export const StylesBreakpoints = { mobile: 767, tablet: 1023 } as const;

/**
 * CSS wants the spread right after the blur, though it is the last argument here.
 */
export const createBoxShadow = (x: number, y: number, blur: number, color: string, opacity: number, spread: number): string =>
  `${x}px ${y}px ${blur}px ${spread}px ${colorWithAlpha(color, opacity)}`;

export const composeShadow = ({ blurRadius, offsetX, offsetY, color, opacity, elevation }: ShadowModel): ShadowToken => ({
  boxShadow: createBoxShadow(offsetX, offsetY, blurRadius, color, opacity, 0),
  elevation,
});

/**
 * CSS reads the first time as the duration and the second as the delay, so the order of the parts
 * matters; absent parts are left out.
 */
export const composeTransition = (transitions: Transition | readonly Transition[]): string =>
  [transitions]
    .flat()
    .map(({ transitionProperty = 'all', transitionDuration, transitionTimingFunction, transitionDelay }) =>
      [transitionProperty, transitionDuration, transitionTimingFunction, transitionDelay].filter(Boolean).join(' '),
    )
    .join(', ');

/**
 * Opacity is a percentage here, unlike the 0 to 1 of createBoxShadow. The test is for undefined
 * because 0 is a valid opacity.
 */
export const composeGradient = ({ colors, angle }: { colors: readonly { value: string; opacity?: number }[]; angle?: number }) => ({
  colors: colors.map(({ value, opacity }) => (opacity === undefined ? value : colorWithAlpha(value, opacity / 100))),
  angle,
});

export const segmentedControlStatusOptions = ['default', 'selected', 'hover', 'pressed', 'disabled'] as const;
