import { Box } from '@component-factory/base';
import type { ReactNode } from 'react';
import { nativeStyles, type ToggleSelectors, useToggleLook } from './toggleLook.ts';

/** The rail. */
export const Track = ({ children, ...selectors }: ToggleSelectors & { children?: ReactNode }) => (
  <Box styles={{ position: 'relative', ...nativeStyles(useToggleLook(selectors, 'Toggle Track').track) }}>{children}</Box>
);
