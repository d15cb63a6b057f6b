import { Box } from '@component-factory/base';
import type { ReactElement } from 'react';
import { useWidgetWidth } from '#widgets/frame/useWidgetWidth.ts';

/** The grid's own, so that no card moves when it takes the place of another. */
const GRID_SPACE = { pv: 's4', mb: 's3' } as const;

/** Two columns that take the cards in turn, where the grid has them, too. */
export const Columns = ({ children }: { children: readonly ReactElement[] }) => {
  const minWidth = useWidgetWidth();
  return (
    <Box styles={{ justifyContent: 'space-evenly' }} sx={GRID_SPACE}>
      {[0, 1].map((column) => (
        <Box key={column} styles={{ flexDirection: 'column', minWidth }}>
          {children.filter((_, index) => index % 2 === column)}
        </Box>
      ))}
    </Box>
  );
};
