import { Box, type BoxProps } from '@component-factory/base';
import { fingerSlop } from '#finger-area/index.ts';
import { keepsFocus } from '../parts/mouse';
import { useInputFieldContext } from '../state/InputFieldContext.ts';

/** The frame of an element beside the field's text. A pressable one is called like the field, unless it has a name of its own. */
export const ElementContainer = ({ styles, onPress, accessibility, ...props }: BoxProps) => {
  const { themeSnapshot, rawProps } = useInputFieldContext();
  const { size, paddingHorizontal, borderRadius } = themeSnapshot.size.element.container;
  return (
    <Box
      {...(onPress && keepsFocus)}
      {...props}
      onPress={onPress}
      hitSlop={onPress && fingerSlop(size)}
      accessibility={onPress && { accessibilityRole: 'button', accessibilityLabel: rawProps.label, ...accessibility }}
      styles={{
        paddingHorizontal,
        minWidth: size,
        height: size,
        borderRadius,
        alignItems: 'center',
        justifyContent: 'center',
        ...styles,
      }}
    />
  );
};
