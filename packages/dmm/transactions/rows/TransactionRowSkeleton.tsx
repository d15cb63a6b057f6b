import { Box } from '@component-factory/base';
import { createLook, useDesignSystemTheme } from '@vantor/core/screen-kit';
import { SkeletonLight } from '@vantor/core/widgets';
import { useRowSpacing } from './useRowSpacing.ts';

const useMinHeight = createLook({ tvq: 81, qx: 64 });

/** Stands for a transaction while it is excluded from the analysis, or included. */
export const TransactionRowSkeleton = () => {
  const minHeight = useMinHeight();
  const { large } = useDesignSystemTheme().borderRadius;
  const { margin, gap } = useRowSpacing();
  return (
    <Box
      sx={{ bg: 'color_01.50', ph: margin }}
      styles={{ width: '100%', minHeight, alignItems: 'center', justifyContent: 'space-between' }}
    >
      <Box styles={{ alignItems: 'center', gap }}>
        <SkeletonLight width={48} height={48} borderRadius={large} />
        <Box styles={{ flexDirection: 'column', gap: 8 }}>
          <SkeletonLight width={109} height={16} borderRadius={99} />
          <SkeletonLight width={109} height={16} borderRadius={large} />
        </Box>
      </Box>
      <SkeletonLight width={59} height={40} borderRadius={large} />
    </Box>
  );
};
