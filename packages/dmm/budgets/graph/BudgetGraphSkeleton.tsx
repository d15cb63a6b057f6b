import { Box } from '@component-factory/base';
import { SkeletonLight } from '@vantor/core/widgets';

/** Stands in place of the large ring with its texts. */
export const BudgetGraphSkeleton = () => (
  <Box styles={{ flexDirection: 'column', alignItems: 'center' }}>
    <Box styles={{ width: 250, height: 250, marginVertical: 5 }}>
      <SkeletonLight borderShimmer width={250} height={250} />
      <Box styles={{ position: 'absolute', top: 92, left: 0, right: 0, justifyContent: 'center' }}>
        <SkeletonLight width={96} height={56} borderRadius={12} />
      </Box>
    </Box>
    <SkeletonLight width={200} height={20} borderRadius={12} marginTop={16} />
  </Box>
);
