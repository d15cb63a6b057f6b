import { Box } from '@component-factory/base';
import type { ReactNode } from 'react';

/** Widens the area in which a small control can be touched. Screen readers find the control itself. */
export const BoxWithHitArea = ({ onPress, children }: { onPress?: () => void; children?: ReactNode }) => (
  <Box
    tabIndex={-1}
    accessibility={{ native: { accessible: false } }}
    onPress={onPress}
    styles={{ padding: 10, right: -12, marginLeft: -16 }}
  >
    {children}
  </Box>
);
