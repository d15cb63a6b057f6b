/*
 * Draws the error icon inside a ring, from a theme snapshot spread into its props. One size token
 * gives both measures, container for the ring and content for the icon, and a radius as large as
 * the container makes the border round.
 */
import { Box, useSize } from '@component-factory/base';
import type { InputFieldThemeSnapshot } from '../types.ts';

/** Marks a message as an error. */
export const AdditionalInfoIcon = ({ size, color, elements }: InputFieldThemeSnapshot) => {
  const { container, content } = useSize()(size.additionalInfoIconSize);
  const Icon = elements.additionalInfoErrorIcon;
  return (
    <Box
      sx={{ mr: 's2' }}
      styles={{
        minWidth: container,
        minHeight: container,
        alignItems: 'center',
        justifyContent: 'center',
        borderWidth: 1,
        borderStyle: 'solid',
        borderColor: color.additionalInfoColor,
        borderRadius: container,
      }}
    >
      <Icon size={content} fill={color.additionalInfoColor} />
    </Box>
  );
};
