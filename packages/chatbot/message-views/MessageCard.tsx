import { Box } from '@component-factory/base';
import { useDesignSystemTheme } from '@vantor/core/screen-kit/brand';
import { ShadowCard } from '@vantor/core/widgets/shadow-card';
import type { ReactNode } from 'react';

/** Of a row that leads to the host's screen, until that opens. */
export const PRESSED_OPACITY = 0.5;

/** The card on which a message shows its rows. While it is hidden, what was typed there is kept. */
export const MessageCard = ({ isHidden = false, children }: { isHidden?: boolean; children: ReactNode }) => {
  const { colorPalette } = useDesignSystemTheme();
  return (
    <Box sx={{ pb: 's6' }} styles={{ display: isHidden ? 'none' : 'flex', flexDirection: 'column', width: '100%' }}>
      <ShadowCard style={{ overflow: 'hidden', backgroundColor: colorPalette.color_01[50] }}>{children}</ShadowCard>
    </Box>
  );
};
