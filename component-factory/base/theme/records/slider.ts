import { easings } from '#motion/easings/index.ts';
import type { StyleRecord } from '#styles/types.ts';
import type { BrandTokens } from '../builders.ts';
import type { ColorToken, ElementSizeKey, PlainColor, TypographyAppearance, TypographyColorToken } from '../tokens.ts';

export type SliderState = 'default' | 'hover' | 'focus';
export type SliderShade = 'brand' | 'neutral';
type Availability = 'enabled' | 'disabled';

export type SliderBarColors = { filledBackgroundColor: ColorToken; unfilledBackgroundColor: ColorToken };
/** The external border is the outline of a focused handle on a web page. */
export type SliderHandleColors = { externalBorderColor: PlainColor; internalBorderColor: PlainColor };
export type SliderShadeColors = {
  bar: Record<Availability, SliderBarColors>;
  handle: { enabled: Record<SliderState, SliderHandleColors>; disabled: SliderHandleColors };
  valueDescription: Record<Availability, { colorToken: TypographyColorToken }>;
};

export type SliderRecord = {
  springConfig: { easing: (t: number) => number; duration: number };
  container: { styles: { height: number } };
  bar: { borderRadius: ElementSizeKey };
  handle: {
    styles: { padding: number };
    sx: { backgroundColor: ColorToken };
    internalBorderStyles: { borderStyle: 'solid'; borderWidth: number; borderRadius: number };
    externalBorderStyles: StyleRecord;
  };
  interactiveStates: Record<SliderState, { bar: { height: number }; handle: { width: number } }>;
  shades: Record<SliderShade, SliderShadeColors>;
  valueDescription: { container: { styles: { marginTop: number } }; typography: { appearance: TypographyAppearance } };
};

type SliderLook = Pick<SliderRecord, 'interactiveStates' | 'shades' | 'valueDescription'> & {
  handle: { padding: number; ring: number };
};

export const sliderTheme = ({ borderRadius }: BrandTokens, { handle, ...look }: SliderLook): SliderRecord => ({
  ...look,
  springConfig: { easing: easings.easeInOutBounce, duration: 175 },
  container: { styles: { height: 40 } },
  bar: { borderRadius: 'micro' },
  handle: {
    styles: { padding: handle.padding },
    sx: { backgroundColor: 'color_01.50' },
    internalBorderStyles: { borderStyle: 'solid', borderWidth: handle.ring, borderRadius: borderRadius.large },
    externalBorderStyles: { outlineStyle: 'solid', outlineWidth: 1.5, outlineOffset: 1.5 },
  },
});
