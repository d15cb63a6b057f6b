import { absoluteFillStyle, Box, type ColorValue } from '@component-factory/base';

type ColorTagProps = { color: ColorValue; width: number; radius: number };

/** A strip along the paper's left edge that follows its round corners. */
export const ColorTag = ({ color, width, radius }: ColorTagProps) => (
  <Box styles={{ ...absoluteFillStyle, right: undefined, width, overflow: 'hidden' }}>
    <Box styles={{ width: width + 2 * radius, height: '100%', borderRadius: radius }} sx={{ bg: color }} />
  </Box>
);
