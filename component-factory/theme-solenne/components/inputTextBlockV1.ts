import type { InputTextBlockV1Measures, InputTextBlockV1Record, InputTextBlockV1Text } from '@component-factory/base/theme';
import { Alert } from '@component-factory/icons/solenne';
import { tokens } from '#tokens/index.ts';

const { palette } = tokens;

/** Both weights look the same. */
const size = (
  text: InputTextBlockV1Text,
  icons: InputTextBlockV1Measures['icons'],
  boxes: Pick<InputTextBlockV1Measures, 'characterContainer' | 'additionalInfoContainer'> = {
    characterContainer: { justifyContent: 'center' },
    additionalInfoContainer: { mt: 's0' },
  },
): InputTextBlockV1Measures => ({
  textBlockAppearances: { medium: text, semiStrong: text },
  icons,
  additionalInfo: { appearance: 'microcopy-75-01' },
  ...boxes,
});

export const InputTextBlockV1Theme: InputTextBlockV1Record = {
  size: {
    xxLarge: size(
      { input: 'headline-450-02', suffix: { appearance: 'headline-200-03', container: { ml: 'nano', mb: 'micro' } } },
      { container: { ml: 'xxxSmall', w: 'medium' }, baseIcon: { size: 'medium', sx: { mb: 'micro' } }, clearIcon: { sx: { mb: 'mini' } } },
      { characterContainer: { justifyContent: 'center', mt: 'nano' }, additionalInfoContainer: { mt: 'nano' } },
    ),
    xLarge: size(
      { input: 'headline-400-02', suffix: { appearance: 'headline-100-04', container: { ml: 'nano', mb: 'micro' } } },
      { container: { ml: 'mini', w: 'small' }, baseIcon: { size: 'small', sx: { mb: 'micro' } }, clearIcon: { sx: { mb: 'mini' } } },
    ),
    medium: size(
      { input: 'headline-100-01', suffix: { appearance: 'subtitle-100-02', container: { ml: 'nano', mb: 'pico' } } },
      { container: { ml: 'micro', w: 'xSmall' }, baseIcon: { size: 'xSmall', sx: { mb: 'nano' } }, clearIcon: { sx: { mb: 'micro' } } },
    ),
  },
  colors: {
    input: palette.color_01[500],
    placeholder: palette.color_01[90],
    baseIcon: { fill: palette.color_02[100] },
    additionalInfo: 'color_01.100',
    characterCounter: 'secondary-light',
  },
  errorIcon: { icon: { source: Alert.Fill }, fill: 'color_04.100', size: 'xxxSmall', sx: { mr: 'nano' } },
};
