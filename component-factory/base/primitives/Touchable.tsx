import { Box } from '#box/Box.tsx';
import type { BoxProps } from '#box/types.ts';

/** A box that reacts to presses. */
export const Touchable = ({ web: _web, ...props }: BoxProps) => <Box {...props} />;
