import {
  inputFieldColors,
  type InputFieldRecord,
  inputFieldSizes,
  type InputFieldStateColors,
  inputFieldStates,
  insetRing,
  type PlainColor,
} from '@component-factory/base/theme';
import { ChevronDown, Lock, WarningSign } from '@component-factory/icons/solenne';
import { tokens } from '#tokens/index.ts';

const { palette } = tokens;
const neutral = palette.color_01;
const error = palette.color_04[100];

const resting = (border: PlainColor): InputFieldStateColors => ({
  containerBackgroundColor: neutral[50],
  containerBorderColor: border,
  containerBoxShadow: insetRing(0, border),
  labelColor: neutral[200],
  inputColor: neutral[500],
  additionalInfoColor: neutral[200],
  elementSlotOpacity: 1,
});
const locked = { ...resting(neutral[70]), containerBackgroundColor: neutral[60] };
const focused = { containerBorderColor: neutral[500] };

export const InputFieldTheme: InputFieldRecord = {
  tokens: {
    size: inputFieldSizes(tokens, 'microcopy-75-01', 400, {
      small: { text: [22, 16, 0], corners: ['nano', 'nano'], button: 'xxxSmall' },
      medium: { text: [22, 16, 0], corners: ['nano', 'nano'], button: 'xxxSmall' },
      large: { text: [22, 16, 0], corners: ['nano', 'nano'], button: 'xSmall' },
      xLarge: { text: [24, 18, 8], label: [14, 'microcopy-100-01'], corners: ['nano', 'nano'], button: 'xSmall' },
      xxLarge: { text: [24, 20, 10], label: [16, 'body-200-01'], corners: ['nano', 'nano'], button: 'xSmall' },
      xxxLarge: { text: [26, 22, 10], label: [18, 'subtitle-200-05'], corners: ['nano', 'nano'], button: 'xSmall' },
    }),
    defaultColors: inputFieldColors(tokens, resting(neutral[80])),
    color: {
      default: inputFieldStates(resting(neutral[80]), { focused }),
      disabled: inputFieldStates({
        ...locked,
        inputColor: neutral[90],
        labelColor: neutral[90],
        additionalInfoColor: neutral[90],
        elementSlotOpacity: 0.4,
      }),
      error: inputFieldStates({ ...resting(error), additionalInfoColor: error }, { focused }),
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
