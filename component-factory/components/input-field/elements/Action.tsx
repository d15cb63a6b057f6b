/*
 * Draws an element beside a field's text from up to three pieces in a row. Sizes and colours come
 * from the field's theme snapshot, and its flags decide whether a press gets through.
 * ElementContainer supplies the frame, which acts as a button only when it is given an onPress.
 */
import { type ColorToken, type StyleRecord, Text, type TypographyAppearance } from '@component-factory/base';
import type { ReactNode } from 'react';
import { useInputFieldContext } from '../state/InputFieldContext.ts';
import { ElementContainer } from './ElementContainer.tsx';

type DrawIcon = (look: { size: number; fill: ColorToken }) => ReactNode;

export type ActionProps = {
  icon?: DrawIcon;
  /**
   * A string is drawn in the theme's appearance and also becomes the button's accessible name. A
   * function draws its own text from that appearance, and the name then stays the field's label.
   */
  text?: string | ((look: { appearance: TypographyAppearance }) => ReactNode);
  /** In place of the theme's chevron; one that gives nothing hides it. */
  selector?: DrawIcon;
  backgroundColor?: ColorToken;
  onPress?: () => void;
  styles?: StyleRecord;
};

/** An icon, a text and a chevron; it can be pressed while the field can be edited. */
export const Action = ({ icon, text, selector, backgroundColor, onPress, styles }: ActionProps) => {
  const { themeSnapshot, flags } = useInputFieldContext();
  const { size, color, elements } = themeSnapshot;
  const { element, selector: chevron, text: words } = size.element.content.action;
  const { fill } = color.element.content.action.element;
  const Chevron = elements.actionElementSelectorIcon;
  // When this is false onPress is withheld, and ElementContainer then drops the button role, the
  // label and the hit slop too.
  const isEnabled = !flags.isDisabled && !flags.isReadonly;
  return (
    <ElementContainer
      onPress={isEnabled ? onPress : undefined}
      accessibility={typeof text === 'string' ? { accessibilityLabel: text } : undefined}
      sx={{ bg: backgroundColor ?? color.element.container.backgroundColor, gap: 's1' }}
      styles={styles}
    >
      {icon?.({ size: element.size, fill })}
      {typeof text === 'function' && text(words)}
      {typeof text === 'string' && (
        <Text appearance={words.appearance} color={fill}>
          {text}
        </Text>
      )}
      {selector ? selector({ size: chevron.size, fill }) : <Chevron size={chevron.size} fill={fill} />}
    </ElementContainer>
  );
};
