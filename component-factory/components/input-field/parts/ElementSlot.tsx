/*
 * Frames an element before or after the text with the theme's height and opacity, and with the
 * margin that aligns it in the field.
 */
import { Box, type BoxProps } from '@component-factory/base';
import type { ReactNode } from 'react';
import { useInputFieldContext } from '../state/InputFieldContext.ts';
import { useInputElementAlignment } from '../state/useInputElementAlignment.ts';

export type ElementSlotProps = Omit<BoxProps, 'children'> & { element?: ReactNode; start?: boolean; end?: boolean };

/** The place of an element beside the text. */
export const ElementSlot = ({ element, start: _start, end = false, styles, ...props }: ElementSlotProps) => {
  const { themeSnapshot, flags } = useInputFieldContext();
  const { size, color, elements } = themeSnapshot;
  const side = size.element.container.size;
  // The top margin for an element of this height. An end slot repeats it on the right, so the gap
  // beside the element equals the one above.
  const { marginTop } = useInputElementAlignment({ spacings: {} })(side);
  // In a read-only field this icon takes the place of the caller's end element; if the theme has
  // none, the element stays.
  const ReadonlyIcon = end && flags.isReadonly ? elements.readonlyIcon : undefined;
  const content = ReadonlyIcon ? (
    <Box styles={{ width: side, height: side, alignItems: 'center', justifyContent: 'center' }}>
      <ReadonlyIcon size={size.element.content.button.size} />
    </Box>
  ) : (
    element
  );
  // An empty slot draws no box and so takes up no margin either.
  if (!content) return null;
  return (
    <Box
      {...props}
      styles={{
        zIndex: 1,
        height: side,
        alignItems: 'center',
        opacity: color.elementSlotOpacity,
        marginTop,
        ...(end && { marginRight: marginTop }),
        ...styles,
      }}
    >
      {content}
    </Box>
  );
};
