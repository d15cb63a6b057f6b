import { Box } from '@component-factory/base';
import { useDesignSystemTheme, withMultiApp } from '@vantor/core/screen-kit';
import { SkeletonLight } from '@vantor/core/widgets';

const TransactionRowSkeletonCore = ({ minHeight }: { minHeight: number }) => {
  const { large } = useDesignSystemTheme().borderRadius;
  return (
    <Box sx={{ bg: 'color_01.50', ph: 's7' }} styles={{ width: '100%', minHeight, alignItems: 'center', justifyContent: 'space-between' }}>
      <Box styles={{ alignItems: 'center', gap: 12 }}>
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

/** Stands for a transaction while it is excluded from the analysis, or included. */
export const TransactionRowSkeleton = withMultiApp({
  tvq: () => <TransactionRowSkeletonCore minHeight={81} />,
  qx: () => <TransactionRowSkeletonCore minHeight={64} />,
});
