import { Box } from '@component-factory/base';
import { createLook } from '@vantor/core/screen-kit';
import { SkeletonLight } from '@vantor/core/widgets/skeletons';
import { MARGIN, useGetCompartmentWidth } from './gridSizing.ts';

/** The second brand writes on the picture. */
const useHeight = createLook({ tvq: 239, qx: 166 });

const CompartmentsLoadingSkeletonItem = () => (
  <SkeletonLight width={useGetCompartmentWidth()} height={useHeight()} borderRadius={16} marginRight={MARGIN} />
);

/** Stands in place of the vaults until they are known. */
export const CompartmentsLoadingSkeleton = () => (
  <Box styles={{ width: '100%', paddingLeft: MARGIN, paddingTop: MARGIN }}>
    <CompartmentsLoadingSkeletonItem />
    <CompartmentsLoadingSkeletonItem />
  </Box>
);
