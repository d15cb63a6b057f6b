/*
 * Computes the toggle look from its state. Two sets of measures cover the sizes, and the look
 * function combines the chosen set with colours for surface, on or off, and disabled.
 */
import { slide, type ToggleLook, type ToggleState, toggleTheme } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

const { color_01: neutral, color_06: green } = tokens.palette;

/**
 * The measures depend on each other: left 4, way 12 and thumb 24 end at 40 in a track 44 wide,
 * leaving the same 4 on the right. Small does likewise with 3 + 8 + 18 = 29 of 32.
 */
const medium = { touch: { width: 50, height: 40 }, track: { width: 44, height: 32 }, thumb: 24, left: 4, way: 12 };
const small = { touch: { width: 36, height: 32 }, track: { width: 32, height: 24 }, thumb: 18, left: 3, way: 8 };

/**
 * Conditional spreads add nothing when the flag is false. On dark surfaces the off track is
 * transparent and a border outlines it; border-box keeps that border inside the track width on the
 * web.
 */
const look = ({ isDark, isSmall, isDisabled, isOn }: ToggleState): ToggleLook => {
  const { touch, track, thumb, left, way } = isSmall ? small : medium;
  const offColor = isDark ? 'transparent' : neutral[100];
  return {
    container: { root: { styles: { ...track, ...(isDisabled && { opacity: 0.2 }) } }, native: { styles: touch } },
    track: {
      root: {
        styles: {
          ...track,
          borderRadius: 16,
          backgroundColor: isOn ? green[100] : offColor,
          ...(isDark && { border: `1px solid ${neutral[50]}` }),
        },
      },
      ...(isDark && { web: { styles: { boxSizing: 'border-box' } } }),
    },
    thumb: {
      root: {
        styles: { width: thumb, height: thumb, borderRadius: thumb, backgroundColor: neutral[50], left },
        animation: slide(isOn ? way : 0),
      },
      ...(isDark && { native: { styles: { left: 1 } } }),
    },
    ...(isOn && !isSmall && { loaderAnimation: { styles: { width: 15, height: 15 }, resizeMode: 'contain' } }),
  };
};

export const ToggleTheme = toggleTheme(look);
