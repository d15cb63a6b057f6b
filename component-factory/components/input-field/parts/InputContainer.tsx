/*
 * Draws the frame around an input from the field's context: theme colours and sizes, hover
 * handlers and the press handler. The caller's props are spread before `accessibility`, `onPress`
 * and `styles`, so they can replace the mouse and hover handling but not these. Among the styles,
 * border colour, shadow and the height limit of a single-line field come after the caller's and
 * win.
 */
import { Box, type BoxProps, type StyleRecord } from '@component-factory/base';
import { useInputFieldContext } from '../state/InputFieldContext.ts';
import { keepsFocus } from './mouse';

/**
 * `onPress` and `native` are left out because the box sets both itself, with `inlineStyles` spread
 * over the field's `_inputContainerStyles`.
 */
export type InputContainerProps = Omit<BoxProps, 'onPress' | 'native'> & {
  /** Styles over all others. */
  inlineStyles?: StyleRecord;
};

/** The field's box. Pressed anywhere, it brings the caret to the end of the text. */
export const InputContainer = ({ styles, inlineStyles, ...props }: InputContainerProps) => {
  const { themeSnapshot, props: field, flags, interaction, handlers } = useInputFieldContext();
  const { size, color } = themeSnapshot;
  const { onPointerEnter, onPointerLeave } = interaction.handlers;
  return (
    <Box
      {...keepsFocus}
      onPointerEnter={onPointerEnter}
      onPointerLeave={onPointerLeave}
      tabIndex={-1}
      {...props}
      // Screen readers go to the input itself.
      accessibility={{ native: { accessible: false } }}
      onPress={flags.isDisabled ? undefined : handlers.handleOnContainerPress}
      styles={{
        position: 'relative',
        overflow: 'hidden',
        backgroundColor: color.containerBackgroundColor,
        borderWidth: size.containerBorderWidth,
        borderStyle: 'solid',
        borderRadius: size.containerBorderRadius,
        minHeight: size.containerSize,
        ...styles,
        borderColor: color.containerBorderColor,
        boxShadow: color.containerBoxShadow,
        ...(!flags.isMultiline && { maxHeight: size.containerSize }),
      }}
      native={{ styles: { ...field._inputContainerStyles, ...inlineStyles } }}
    />
  );
};
