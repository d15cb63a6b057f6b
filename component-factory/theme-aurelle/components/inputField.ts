/*
 * Builds the input field theme for a given note colour. A resting colour set is the starting point
 * for each mode, and hover or focus add small overrides on top of it. Sizes are turned into full
 * records by the base helpers.
 */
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
import { Exclamation, NavDown } from '@component-factory/icons/aurelle';
import { tokens } from '#tokens/index.ts';

const { palette, typography, utils } = tokens;
const neutral = palette.color_01;
const error = palette.color_03[100];

/**
 * One colour drives the border, the ring and the additional info text, so resting(error) turns all
 * three to the error colour. The ring starts at width 0 and the active states raise it to 1.
 */
const resting = (border: PlainColor): InputFieldStateColors => ({
  containerBackgroundColor: neutral[50],
  containerBorderColor: border,
  containerBoxShadow: insetRing(0, border),
  labelColor: neutral[200],
  inputColor: neutral[400],
  additionalInfoColor: border,
  elementSlotOpacity: 1,
});
const active = { containerBorderColor: neutral[400], containerBoxShadow: insetRing(1, neutral[400]) };
/**
 * No border colour here, since the resting error set already carries it.
 */
const activeError = { containerBoxShadow: insetRing(1, error) };

export const generateInputFieldTheme = ({ note }: { note: TypographyColorToken }): InputFieldRecord => {
  // Keeps the neutral[100] border but replaces the info colour that came with it; the override has
  // to follow the spread to win. The note is a token name, resolved here to its colour.
  const usual = { ...resting(neutral[100]), additionalInfoColor: typography.colorTokens[note] };
  // The three smaller sizes give no label and 0 as the third text number; the larger ones give
  // both. Read-only hides its border with alpha 0 rather than dropping the colour.
  return {
    tokens: {
      size: inputFieldSizes(tokens, 'microcopy-100-02', 600, {
        small: { text: [18, 14, 0], corners: ['micro', 'nano'], button: 'xxxSmall' },
        medium: { text: [18, 14, 0], corners: ['micro', 'nano'], button: 'xxSmall' },
        large: { text: [22, 16, 0], corners: ['micro', 'nano'], button: 'xxSmall' },
        xLarge: { text: [22, 16, 10], label: [12, 'body-100-02'], corners: ['mini', 'micro'], button: 'xSmall' },
        xxLarge: { text: [22, 16, 12], label: [14, 'body-100-02'], corners: ['mini', 'micro'], button: 'xSmall' },
        xxxLarge: { text: [24, 18, 14], label: [16, 'body-200-02'], corners: ['mini', 'micro'], button: 'xSmall' },
      }),
      defaultColors: inputFieldColors(tokens, usual),
      color: {
        default: inputFieldStates(usual, {
          idleFilled: { containerBorderColor: neutral[400] },
          hover: active,
          focused: active,
        }),
        disabled: inputFieldStates({ ...resting(neutral[80]), inputColor: neutral[90], labelColor: neutral[90], elementSlotOpacity: 0.4 }),
        error: inputFieldStates(resting(error), { hover: activeError, focused: activeError }),
        readonly: inputFieldStates({ ...usual, containerBorderColor: utils.colorWithAlpha(neutral[50], 0) }),
      },
      elements: { additionalInfoErrorIcon: Exclamation.Fill, actionElementSelectorIcon: NavDown.Outline },
      disabledOpacity: 0.4,
      boxShadowWidth: 1,
    },
  };
};
