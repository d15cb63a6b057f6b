import { Box } from '@component-factory/base';
import { Card } from '@component-factory/components';
import type { ReactNode } from 'react';

/** Lifts a part of the page over the others; what it holds lies where the page has it. */
export const HighlightCard = ({ children }: { children: ReactNode }) => (
  <Box sx={{ ph: 's4' }}>
    <Card.Base elevation={3} width="100%" radius="micro" spacing={{ p: 's6' }}>
      {children}
    </Card.Base>
  </Box>
);
