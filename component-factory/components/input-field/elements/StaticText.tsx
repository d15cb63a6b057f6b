/*
 * Draws an unselectable text in the frame that the field's elements share, styled by the field's
 * theme. It passes no onPress, so the frame is no button.
 */
import { Text } from '@component-factory/base';
import { useInputFieldContext } from '../state/InputFieldContext.ts';
import { ElementContainer } from './ElementContainer.tsx';

/** A text beside the field's own, such as a currency. */
export const StaticText = ({ text }: { text: string }) => {
  const { size, color } = useInputFieldContext().themeSnapshot;
  return (
    <ElementContainer>
      <Text appearance={size.element.content.staticText.appearance} color={color.element.content.staticText.color} selectable={false}>
        {text}
      </Text>
    </ElementContainer>
  );
};
