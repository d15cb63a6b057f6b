import { Box } from '@component-factory/base';
import { useDesignSystemTheme } from '@vantor/core/screen-kit';
import { SkeletonLight } from '@vantor/core/widgets';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { useRowHeight } from './useRowHeight.ts';
import { useRowSpacing } from './useRowSpacing.ts';

/** Stands for a transaction while it is excluded from the analysis, or included. */
export const TransactionRowSkeleton = ({ transaction }: { transaction: DmmTransaction }) => {
  const minHeight = useRowHeight(transaction);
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
