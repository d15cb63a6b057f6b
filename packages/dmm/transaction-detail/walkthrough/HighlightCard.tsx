import { Box } from '@component-factory/base';
import { Card } from '@component-factory/components';
import type { ReactNode } from 'react';

/** Lifts a part of the page over the others; what it holds lies where the page has it. */
export const HighlightCard = ({ children }: { children: ReactNode }) => (
  <Card elevation={10} marginTop={0} marginLeft={8} marginRight={8}>
    <Box sx={{ p: 's6' }}>{children}</Box>
  </Card>
);
