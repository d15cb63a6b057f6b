import {
  inputFieldColors,
  type InputFieldRecord,
  inputFieldSizes,
  type InputFieldStateColors,
  inputFieldStates,
  insetRing,
  type PlainColor,
  type TypographyColorToken,
} from '@component-factory/base/theme';
import { ChevronDown, Lock, WarningSign } from '@component-factory/icons/solenne';
import { tokens } from '#tokens/index.ts';

const { palette, typography } = tokens;
const neutral = palette.color_01;
const error = palette.color_04[100];

const resting = (border: PlainColor): InputFieldStateColors => ({
  containerBackgroundColor: neutral[50],
  containerBorderColor: border,
  containerBoxShadow: insetRing(0, border),
  labelColor: neutral[200],
  inputColor: neutral[500],
  additionalInfoColor: border,
  elementSlotOpacity: 1,
});
const focused = { containerBorderColor: neutral[500] };

export const generateInputFieldTheme = ({ note }: { note: TypographyColorToken }): InputFieldRecord => {
  const additionalInfoColor = typography.colorTokens[note];
  const usual = { ...resting(neutral[80]), additionalInfoColor };
  const locked = { ...resting(neutral[70]), additionalInfoColor, containerBackgroundColor: neutral[60] };
  return {
    tokens: {
      size: inputFieldSizes(tokens, 'microcopy-75-01', 400, {
        small: { text: [22, 16, 0], corners: ['nano', 'nano'], button: 'xxxSmall' },
        medium: { text: [22, 16, 0], corners: ['nano', 'nano'], button: 'xxxSmall' },
        large: { text: [22, 16, 0], corners: ['nano', 'nano'], button: 'xSmall' },
        xLarge: { text: [24, 18, 8], label: [14, 'microcopy-100-01'], corners: ['nano', 'nano'], button: 'xSmall' },
        xxLarge: { text: [24, 20, 10], label: [16, 'body-200-01'], corners: ['nano', 'nano'], button: 'xSmall' },
        xxxLarge: { text: [26, 22, 10], label: [18, 'subtitle-200-05'], corners: ['nano', 'nano'], button: 'xSmall' },
      }),
      defaultColors: inputFieldColors(tokens, usual),
      color: {
        default: inputFieldStates(usual, { focused }),
        disabled: inputFieldStates({
          ...locked,
          inputColor: neutral[90],
          labelColor: neutral[90],
          additionalInfoColor: neutral[90],
          elementSlotOpacity: 0.4,
        }),
        error: inputFieldStates(resting(error), { focused }),
        readonly: inputFieldStates(locked),
      },
      elements: {
        additionalInfoErrorIcon: WarningSign.Fill,
        actionElementSelectorIcon: ChevronDown.Fill,
        readonlyIcon: Lock.Factory({ version: 'outline', fill: 'color_01.90' }),
      },
      disabledOpacity: 0.4,
      boxShadowWidth: 0,
    },
  };
};
