import { Box, type StyleRecord } from '@component-factory/base';
import type { ReactNode } from 'react';

/** A box that has nothing but a style. */
export const LeanView = ({ style, children }: { style?: StyleRecord; children?: ReactNode }) => <Box styles={style}>{children}</Box>;
