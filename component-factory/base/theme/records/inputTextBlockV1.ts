/*
 * Describes the theme record of a text block whose typography also varies by text weight, with
 * margins given as size or spacing keys instead of the plain numbers in inputTextBlock.ts, from
 * which it takes its sizes.
 */
import type { SxRecord } from '#styles/types.ts';
import type { IconForm } from '../../icon/types.ts';
import type { ColorToken, ElementSizeKey, PlainColor, SpacingToken, TypographyAppearance, TypographyColorToken } from '../tokens.ts';
import type { InputTextBlockSize } from './inputTextBlock.ts';

export type InputTextBlockWeight = 'medium' | 'semiStrong';
export type InputTextBlockV1Text = {
  input: TypographyAppearance;
  suffix: { appearance: TypographyAppearance; container: { ml: ElementSizeKey; mb: ElementSizeKey } };
};
export type InputTextBlockV1Measures = {
  /**
   * Both weights are required for a size, and each sets its own suffix alignment.
   */
  textBlockAppearances: Record<InputTextBlockWeight, InputTextBlockV1Text>;
  icons: {
    container: { ml: ElementSizeKey; w: ElementSizeKey };
    baseIcon: { size: ElementSizeKey; sx: SxRecord };
    clearIcon: { sx: SxRecord };
  };
  additionalInfo: { appearance: TypographyAppearance };
  characterContainer: { justifyContent: 'center' | 'flex-end'; mt?: ElementSizeKey };
  /**
   * Accepts spacing tokens besides the size keys to which the other margin fields are limited.
   */
  additionalInfoContainer: { mt: ElementSizeKey | SpacingToken };
};

export type InputTextBlockV1Record = {
  size: Record<InputTextBlockSize, InputTextBlockV1Measures>;
  colors: {
    input: PlainColor;
    placeholder: PlainColor;
    baseIcon: { fill: PlainColor };
    additionalInfo: ColorToken;
    characterCounter: TypographyColorToken;
  };
  errorIcon: { icon: { source: IconForm }; fill: ColorToken; size: ElementSizeKey; sx: SxRecord };
};
