import { Box, type IconForm } from '@component-factory/base';
import { Chip, useActionLabels } from '@component-factory/components';
import { NavLeft, NavRight } from '@component-factory/icons/aurelle';
import { ChevronLeft, ChevronRight } from '@component-factory/icons/solenne';
import { withMultiApp } from '@vantor/core/screen-kit';
import { View } from 'react-native';
import { BARS_HEIGHT } from './BarAreaChartConstants.ts';

interface ArrowsProps {
  showArrows: { left: boolean; right: boolean };
  onPressChipLeft: () => void;
  onPressChipRight: () => void;
}

const Arrow = ({ source, label, onPress }: { source: IconForm; label: string; onPress: () => void }) => (
  <Box sx={{ bg: 'color_01.50', br: 'full' }}>
    <Chip mode="rounded" size="small" icon={{ source }} label={label} onPress={onPress} />
  </Box>
);

const ChartNavigationArrowsCore = ({ showArrows, left, right, ...press }: ArrowsProps & { left: IconForm; right: IconForm }) => {
  const { prevPage, nextPage } = useActionLabels();
  return (
    <Box
      styles={{ position: 'absolute', width: '100%', height: BARS_HEIGHT, alignItems: 'center', justifyContent: 'space-between' }}
      sx={{ ph: 's4' }}
      native={{ pointerEvents: 'box-none' }}
    >
      {showArrows.left ? <Arrow source={left} label={prevPage} onPress={press.onPressChipLeft} /> : <View />}
      {showArrows.right && <Arrow source={right} label={nextPage} onPress={press.onPressChipRight} />}
    </Box>
  );
};

const ChartNavigationArrowsTvq = (props: ArrowsProps) => (
  <ChartNavigationArrowsCore {...props} left={NavLeft.Outline} right={NavRight.Outline} />
);
const ChartNavigationArrowsQx = (props: ArrowsProps) => (
  <ChartNavigationArrowsCore {...props} left={ChevronLeft.Outline} right={ChevronRight.Outline} />
);

/** Lead to the bars beside those in view. */
export const ChartNavigationArrows = withMultiApp({ tvq: ChartNavigationArrowsTvq, qx: ChartNavigationArrowsQx });
