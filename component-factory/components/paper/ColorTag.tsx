import { Box, type ColorValue } from '@component-factory/base';

type ColorTagProps = { color: ColorValue; width: number; radius: number; border: number };

/** A strip along the paper's left edge, over its border, that follows its round corners. */
export const ColorTag = ({ color, width, radius, border }: ColorTagProps) => (
  <Box styles={{ position: 'absolute', top: -border, bottom: -border, left: -border, width, overflow: 'hidden' }}>
    <Box styles={{ width: width + 2 * radius, height: '100%', borderRadius: radius }} sx={{ bg: color }} />
  </Box>
);
