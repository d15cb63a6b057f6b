import { Box, type ColorValue } from '@component-factory/base';

/** Says by its colour which part of the ring a text speaks of. */
export const Marker = ({ color }: { color: ColorValue }) => <Box sx={{ w: 12, h: 16, br: 'nano', mr: 's4', bg: color }} />;
