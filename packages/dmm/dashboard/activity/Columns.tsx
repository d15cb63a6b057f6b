import { Box } from '@component-factory/base';
import type { ReactElement } from 'react';

/** Two columns that take the cards in turn, where the grid has them, too. */
export const Columns = ({ children }: { children: readonly ReactElement[] }) => (
  <Box styles={{ justifyContent: 'space-evenly' }}>
    {[0, 1].map((column) => (
      <Box key={column} styles={{ flexDirection: 'column' }}>
        {children.filter((_, index) => index % 2 === column)}
      </Box>
    ))}
  </Box>
);
