import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { PDFLoadingSkeleton, Skeleton, SkeletonLight, TransactionListSkeleton } from '@vantor/core/widgets';
import { Circle, Rect } from 'react-native-svg';

export const Page = () => (
  <Box styles={{ flexDirection: 'column', gap: 24 }}>
    <TransactionListSkeleton rows={2} />
    <SkeletonLight highContrastGradient height={64} borderRadius={16} />
    <Box styles={{ width: 248, height: 248 }}>
      <SkeletonLight borderShimmer width={248} height={248} />
    </Box>
    <Typography>Drawn outlines</Typography>
    <Box styles={{ height: 64 }}>
      <Skeleton>
        <Circle cx={32} cy={32} r={32} />
        <Rect x={80} y={8} width={200} height={20} rx={10} />
        <Rect x={80} y={40} width={120} height={16} rx={8} />
      </Skeleton>
    </Box>
    <PDFLoadingSkeleton />
  </Box>
);
