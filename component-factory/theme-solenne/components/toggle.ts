import { slide, type ToggleLook, type ToggleState, toggleTheme } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

const { color_01: neutral, color_02: brand, color_09: slate } = tokens.palette;

const trackColor = ({ isDark, isDisabled, isOn }: ToggleState) => {
  if (isDark) return isOn && !isDisabled ? neutral[100] : slate[500];
  if (isDisabled) return neutral[90];
  return isOn ? brand[100] : neutral[100];
};

const track = (state: ToggleState): ToggleLook['track'] => {
  const styles = { width: 48, height: 24, borderRadius: 16, backgroundColor: trackColor(state) };
  if (!state.isDark) return { root: { styles } };
  return {
    root: { styles: { ...styles, border: `1px solid ${state.isDisabled ? neutral[90] : neutral[50]}` } },
    web: { styles: { boxSizing: 'border-box' } },
    ...(state.isDisabled && { native: { styles: { opacity: 0.5 } } }),
  };
};

const thumb = ({ isDark, isDisabled, isOn }: ToggleState): ToggleLook['thumb'] => {
  const fromLeft = isDark ? { on: 3, off: isDisabled ? 3 : 1 } : { on: 4, off: 3 };
  return {
    root: {
      styles: {
        width: 20,
        height: 20,
        borderRadius: 20,
        backgroundColor: isDark && isDisabled ? neutral[90] : neutral[50],
        left: isOn ? fromLeft.on : fromLeft.off,
      },
      animation: slide(isOn ? 22 : 0),
    },
    ...(isDark && isDisabled && !isOn && { native: { styles: { left: 1 } } }),
  };
};

export const ToggleTheme = toggleTheme((state) => ({
  container: { root: { styles: { width: 50, height: 26 } } },
  track: track(state),
  thumb: thumb(state),
  loaderContainer: { on: { position: 'absolute', left: 5, top: 5 }, off: { position: 'absolute', right: 5, top: 5 } },
  loaderAnimation: { styles: { height: 14, width: 14 }, resizeMode: 'cover' },
}));
