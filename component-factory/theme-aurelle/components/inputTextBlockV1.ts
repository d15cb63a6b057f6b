/*
 * Defines the first version of the input text block in three sizes, with shared colours and an
 * error icon. Two helpers build the size entries: one pairs input and suffix typography, the other
 * wraps those pairs in the layout common to all sizes.
 */
import type { SxRecord } from '@component-factory/base/styles';
import type {
  ElementSizeKey,
  InputTextBlockV1Measures,
  InputTextBlockV1Record,
  InputTextBlockV1Text,
  TypographyAppearance,
} from '@component-factory/base/theme';
import { Exclamation } from '@component-factory/icons/aurelle';
import { tokens } from '#tokens/index.ts';

const neutral = tokens.palette.color_01;

/**
 * The left margin of the suffix defaults to 'pico'; the medium weight at xxLarge is the one that
 * asks for 'nano'.
 */
const text = (input: TypographyAppearance, suffix: TypographyAppearance, ml: ElementSizeKey = 'pico'): InputTextBlockV1Text => ({
  input,
  suffix: { appearance: suffix, container: { ml, mb: 'micro' } },
});
/**
 * Only the typography, the base icon's bottom margin and the clear icon's styles vary by size.
 * Everything else written here applies to all three sizes, so an edit moves them together.
 */
const size = (
  textBlockAppearances: InputTextBlockV1Measures['textBlockAppearances'],
  iconBottom: ElementSizeKey,
  clearIcon: SxRecord,
): InputTextBlockV1Measures => ({
  textBlockAppearances,
  icons: { container: { ml: 'micro', w: 'small' }, baseIcon: { size: 'small', sx: { mb: iconBottom } }, clearIcon: { sx: clearIcon } },
  additionalInfo: { appearance: 'microcopy-100-02' },
  characterContainer: { justifyContent: 'flex-end' },
  additionalInfoContainer: { mt: 'micro' },
});

/**
 * Fill and border of the error icon repeat the same token, 'color_03.100', and should change
 * together.
 */
export const InputTextBlockV1Theme: InputTextBlockV1Record = {
  size: {
    xxLarge: size(
      { medium: text('headline-450-03', 'subtitle-100-02', 'nano'), semiStrong: text('headline-450-01', 'subtitle-100-02') },
      'micro',
      { mb: 'xxxSmall' },
    ),
    xLarge: size({ medium: text('headline-300-04', 'body-100-02'), semiStrong: text('headline-300-02', 'body-100-02') }, 'micro', {
      mb: 'mini',
      w: '100%',
    }),
    medium: size({ medium: text('headline-100-04', 'body-75-02'), semiStrong: text('headline-100-01', 'body-75-02') }, 'pico', {
      mb: 'micro',
    }),
  },
  colors: {
    input: neutral[400],
    placeholder: neutral[90],
    baseIcon: { fill: neutral[400] },
    additionalInfo: 'color_01.200',
    characterCounter: 'secondary-light',
  },
  errorIcon: {
    icon: { source: Exclamation.Fill },
    fill: 'color_03.100',
    size: 'xxxSmall',
    sx: { mr: 'pico', border: '1px solid', borderColor: 'color_03.100', borderRadius: 'large' },
  },
};
