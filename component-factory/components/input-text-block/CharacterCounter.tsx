/*
 * Shows how long the displayed text is, with the limit behind it when there is one: 5 characters
 * of 24 read "5/24", without a limit just "5".
 */
import { Box, Text, useSize } from '@component-factory/base';
import { InputFieldContext } from '#input-field/index.ts';
import { useShownText } from './useShownText.ts';

/** How many characters the field holds, and how many it may. */
export const CharacterCounter = () => {
  const { themeSnapshot, props } = InputFieldContext.useInputFieldContext();
  const { length } = useShownText().text;
  // `length` counts UTF-16 units, so an emoji can add 2.
  const { size, color } = themeSnapshot;
  const minHeight = useSize()(size.additionalInfoIconSize).container;
  return (
    <Box styles={{ minHeight: 8, alignSelf: 'flex-end' }}>
      <Text appearance={size.additionalInfoTextAppearance} lineHeight={1.2} styles={{ color: color.additionalInfoColor, minHeight }}>
        {props.maxLength === undefined ? length : `${length}/${props.maxLength}`}
      </Text>
    </Box>
  );
};
