/*
 * Draws a still outline of the category list: a bar for a group title and below it three rows of
 * three round icons, each with a bar for its name. It takes no props and reads no state, so it
 * looks the same whatever is loading.
 */
import { Box } from '@component-factory/base';
import { SkeletonLight } from '@vantor/core/widgets';

/**
 * The values serve only as keys; the lengths set how many placeholders are drawn, here nine.
 */
const ROWS = [0, 1, 2];
const COLUMNS = [0, 1, 2];

/** Stands in place of the categories while they are on their way. */
export const CategoriesGridSkeleton = () => (
  <Box styles={{ flexDirection: 'column', paddingTop: 40 }} sx={{ bg: 'color_01.50', ph: 's6' }}>
    <SkeletonLight width="100%" height={22} borderRadius={12} />
    {ROWS.map((row) => (
      <Box key={row} styles={{ justifyContent: 'center' }} sx={{ mt: 's7', gap: 's6' }}>
        {COLUMNS.map((column) => (
          <Box key={column} styles={{ flexDirection: 'column', alignItems: 'center', width: 96, gap: 8, paddingBottom: 16 }}>
            <SkeletonLight width={48} height={48} borderRadius={90} />
            <SkeletonLight width={96} height={16} borderRadius={12} />
          </Box>
        ))}
      </Box>
    ))}
  </Box>
);
