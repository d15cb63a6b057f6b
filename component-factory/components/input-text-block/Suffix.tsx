/*
 * Draws the text behind the input, such as a currency, in the input's own colour and at a size
 * that fits the block.
 */
import { type ElementSizeKey, Text } from '@component-factory/base';
import { InputFieldContext } from '#input-field/index.ts';
import { useTextBlockLook } from './useTextBlockLook.ts';

export const Suffix = ({ size, suffix }: { size?: ElementSizeKey; suffix?: string }) => {
  const { color } = InputFieldContext.useInputFieldContext().styles.input;
  const { suffixAppearance, suffixAlignmentStyles } = useTextBlockLook(size);
  // Stands below the hooks, which React needs in the same order at every draw.
  if (!suffix) return null;
  return (
    <Text appearance={suffixAppearance} styles={{ color, flexShrink: 0, ...suffixAlignmentStyles }}>
      {suffix}
    </Text>
  );
};
