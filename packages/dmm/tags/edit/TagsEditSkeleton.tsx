import { Box } from '@component-factory/base';
import { SkeletonLight } from '@vantor/core/widgets/skeletons';

/** Where a tag is about to be. */
export const TagsEditSkeleton = () => (
  <Box testID="loading-tag" styles={{ alignItems: 'center' }} sx={{ gap: 's5' }}>
    <SkeletonLight width={32} height={32} borderRadius={5} />
    <SkeletonLight width={180} height={50} borderRadius={8} />
    <Box styles={{ marginLeft: 'auto' }}>
      <SkeletonLight width={32} height={32} borderRadius={5} />
    </Box>
  </Box>
);
