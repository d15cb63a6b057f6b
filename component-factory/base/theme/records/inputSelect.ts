/*
 * Builds the theme of the select part of an input field: the caller supplies the icons and the
 * resting background, while measures and the other colours are fixed here.
 */
import type { IconForm } from '../../icon/types.ts';
import type { ColorToken, ElementSizeKey } from '../tokens.ts';
import type { InputFieldSize } from './inputField.ts';

type SelectMeasures = { select: { container: { size: ElementSizeKey; radius: ElementSizeKey }; icon: { size: ElementSizeKey } } };
export type InputSelectRecord = {
  /** `check` marks the chosen option. */
  assets: Record<'check' | 'select', IconForm>;
  size: Record<InputFieldSize, SelectMeasures>;
  colors: { select: Record<'container' | 'icon', Record<'default' | 'disabled', ColorToken>> };
};

const measures = (container: ElementSizeKey, radius: ElementSizeKey, icon: ElementSizeKey): SelectMeasures => ({
  select: { container: { size: container, radius }, icon: { size: icon } },
});

/**
 * The container keys equal the slot keys that inputField.ts uses for the same field sizes, for
 * example 'medium' for both large and xLarge, so change them together. The disabled background
 * does not follow the argument.
 */
export const inputSelectTheme = (assets: InputSelectRecord['assets'], background: ColorToken): InputSelectRecord => ({
  assets,
  size: {
    xxxLarge: measures('xLarge', 'micro', 'xSmall'),
    xxLarge: measures('large', 'micro', 'xSmall'),
    xLarge: measures('medium', 'micro', 'xSmall'),
    large: measures('medium', 'nano', 'xxxSmall'),
    medium: measures('small', 'nano', 'xxxSmall'),
    small: measures('xSmall', 'nano', 'xxxSmall'),
  },
  colors: {
    select: {
      container: { default: background, disabled: 'color_01.70' },
      icon: { default: 'color_01.400', disabled: 'color_01.90' },
    },
  },
});
