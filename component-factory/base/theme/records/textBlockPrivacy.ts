import type { IconForm } from '../../icon/types.ts';
import type { ElementSizeKey, TypographyAppearance } from '../tokens.ts';
import type { TextBlockSize } from './textBlock.ts';

type MaskLook = { iconSize: { size: ElementSizeKey; mode: 'inner' }; textProps: { appearance: TypographyAppearance } };

export type TextBlockPrivacyRecord = {
  sizes: Record<TextBlockSize, MaskLook>;
  /** The glyph in place of a hidden value. */
  source: IconForm;
  /** Milliseconds in which the value appears. */
  animationShowBalanceDuration: number;
  /** Seconds for which a press shows the value. */
  defaultPreviewDuration: number;
};

const mask = (size: ElementSizeKey, appearance: TypographyAppearance): MaskLook => ({
  iconSize: { size, mode: 'inner' },
  textProps: { appearance },
});
const largest = mask('xxLarge', 'headline-100-01');

export const textBlockPrivacyTheme = (source: IconForm): TextBlockPrivacyRecord => ({
  sizes: {
    giant: largest,
    huge: largest,
    xxxLarge: largest,
    xxLarge: largest,
    xLarge: largest,
    large: mask('xLarge', 'headline-100-01'),
    medium: mask('xLarge', 'headline-75-01'),
    small: mask('large', 'subtitle-100-03'),
    xSmall: mask('large', 'subtitle-100-03'),
    xxSmall: mask('medium', 'microcopy-100-07'),
    xxxSmall: mask('small', 'microcopy-100-07'),
  },
  source,
  animationShowBalanceDuration: 500,
  defaultPreviewDuration: 5,
});
