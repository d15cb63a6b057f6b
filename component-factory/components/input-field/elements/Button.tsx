import type { ColorToken } from '@component-factory/base';
import type { ReactNode } from 'react';
import { useInputFieldContext } from '../state/InputFieldContext.ts';
import { ElementContainer } from './ElementContainer.tsx';

export type ButtonProps = {
  element: (look: { size: number; fill: ColorToken; backgroundColor: ColorToken }) => ReactNode;
  onPress?: () => void;
};

/** A button that the caller draws in the field's colours. A field that is only read keeps it. */
export const Button = ({ element, onPress }: ButtonProps) => {
  const { themeSnapshot, flags } = useInputFieldContext();
  const { color, backgroundColor } = themeSnapshot.color.element.content.button;
  return (
    <ElementContainer onPress={flags.isDisabled ? undefined : onPress}>
      {element({ size: themeSnapshot.size.element.content.button.size, fill: color, backgroundColor })}
    </ElementContainer>
  );
};
