import { Box } from '@component-factory/base';
import type { ReactNode } from 'react';
import { nativeStyles, type ToggleSelectors, useToggleLook } from './toggleLook.ts';

/** The knob. */
export const Thumb = ({ children, ...selectors }: ToggleSelectors & { children?: ReactNode }) => (
  <Box styles={{ position: 'relative', alignItems: 'center', ...nativeStyles(useToggleLook(selectors, 'Toggle Thumb').thumb) }}>
    {children}
  </Box>
);
