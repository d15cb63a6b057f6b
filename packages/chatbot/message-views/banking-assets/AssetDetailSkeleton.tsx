import { Box } from '@component-factory/base';
import { SkeletonLight } from '@vantor/core/widgets/skeletons';

/** Stands in place of a line that is being loaded. */
export const AssetDetailSkeleton = ({ descriptionWidth = 125 }: { descriptionWidth?: number }) => (
  <Box styles={{ flex: 1, justifyContent: 'space-between', paddingTop: 5 }}>
    <SkeletonLight width={descriptionWidth} height={16} borderRadius={16} />
    <SkeletonLight width={80} height={16} borderRadius={16} />
  </Box>
);
