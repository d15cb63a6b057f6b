import { Box, type BoxProps } from '@component-factory/base';
import { useInputFieldContext } from '../state/InputFieldContext.ts';

/** The room for messages. A small field has it only when it is asked for, another as soon as there is a message. */
export const SpaceBetween = ({ shouldRender, styles, ...props }: BoxProps & { shouldRender?: boolean }) => {
  const { themeSnapshot, props: field, flags } = useInputFieldContext();
  const hasMessages = field.errorMessage.length + field.infoMessage.length > 0;
  if (!(shouldRender ?? (field.spaceBetween || (!flags.isInline && hasMessages)))) return null;
  return <Box {...props} styles={{ minHeight: themeSnapshot.size.spaceBetween, ...styles }} />;
};
