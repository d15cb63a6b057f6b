import { Box } from '@component-factory/base';
import { useDesignSystemTheme } from '@vantor/core/screen-kit';
import type { ReactNode } from 'react';

/** Month and year above the chips to choose them from. */
export const ChoiceHeader = ({ children }: { children: ReactNode }) => (
  <Box
    sx={useDesignSystemTheme().components.calendarV3.header.container}
    styles={{ justifyContent: 'center', alignItems: 'center', gap: 8 }}
  >
    {children}
  </Box>
);
