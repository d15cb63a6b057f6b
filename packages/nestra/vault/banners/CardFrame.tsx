import { Box } from '@component-factory/base';
import { ShadowCard } from '@vantor/core/widgets/shadow-card';
import type { ReactNode } from 'react';

/** The card of the first brand's banners. */
export const CardFrame = ({ children }: { children: ReactNode }) => (
  <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's6', mb: 's7' }}>
    <ShadowCard>
      <Box styles={{ flexDirection: 'column', overflow: 'hidden' }} sx={{ bg: 'color_01.50', br: 'xxxSmall' }}>
        {children}
      </Box>
    </ShadowCard>
  </Box>
);
