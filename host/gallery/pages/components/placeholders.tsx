/*
 * Shows loading placeholders as blocks, text lines and circles, on light and dark backgrounds.
 */
import { View } from '@component-factory/base';
import { Skeleton } from '@component-factory/components';

const TURN = { duration: 1000 };

/**
 * Imitates a list row: a radius of 24 is half of 48 and makes the first shape a circle, while the
 * flexible column takes the remaining width.
 */
const Line = () => (
  <View styles={{ gap: 12, alignItems: 'center' }}>
    <Skeleton width={48} height={48} borderRadius={24} />
    <View styles={{ flexDirection: 'column', flex: 1, gap: 8 }}>
      <Skeleton width="60%" height={16} borderRadius={4} />
      <Skeleton height={12} borderRadius={4} />
    </View>
  </View>
);

export const Page = () => (
  <View styles={{ flexDirection: 'column', gap: 16, maxWidth: 420 }}>
    <Skeleton height={160} borderRadius={16} />
    <Line />
    <Line />
    <View sx={{ bg: 'color_01.400', p: 's6' }}>
      <Skeleton variant="dark" width={300} height={48} borderRadius={8} />
    </View>
    <Skeleton turns timing={TURN} width={120} height={120} borderRadius={60} />
  </View>
);
