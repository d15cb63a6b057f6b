import { useScreenDimensions } from '@component-factory/base';
import { type Ref, useEffect, useImperativeHandle, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { DMMActions } from '#state/actions.ts';
import { getSelectedChartPointIndex, selectHasChartPointSelected } from '#state/base/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import type { ChartData } from '../types.ts';
import { useDetailsSide } from '../useDetailsSide.ts';
import { BarAreaChartConstants, BARS_HEIGHT } from './BarAreaChartConstants.ts';
import { ChartGridLines, ChartSideFades, ChartYAxisLabels } from './ChartFrame.tsx';
import { ChartNavigationArrows } from './ChartNavigationArrows.tsx';
import { ChartSegment } from './ChartSegment.tsx';
import { type ChartBar, findMean, generateChartValues } from './generateChartValues.ts';
import { toSegments } from './toSegments.ts';
import { type ChartLayout, useChartLayout } from './useChartLayout.ts';
import { useChartScroll } from './useChartScroll.ts';
import { useGrowth } from './useGrowth.ts';

/** The bars in view, as places in the chart's data. */
export interface BarsInView {
  newest: number;
  oldest: number;
}

export interface ScrollableBarChartHandle {
  /** Brings a bar to the middle. */
  scrollToIndex: (index: number) => void;
}

export interface ScrollableBarChartProps {
  data: ChartData;
  categoryId?: string;
  /** The bar that the chart opens with at its right edge. */
  initialScrollIndex?: number;
  /** Also told when there are more bars. */
  onViewableItemsChanged?: (inView: BarsInView) => void;
  ref?: Ref<ScrollableBarChartHandle>;
}

/** In widths of the chart: a fast swipe finds no empty place. */
const DRAWN_AHEAD = 2;
/** In the same. What lies further back may be loaded or not, and doesn't change the scale. */
export const LOADED_AHEAD = 8;

const hasAmount = ({ y, y2 }: ChartBar) => y > 0 || y2 > 0;

const useSelection = () => {
  const dispatch = useDispatch();
  const store = useStore<DmmRootState>();
  return useMemo(() => {
    const select = (index: number) => dispatch(DMMActions.base.updateSelectedChartPointIndex(index));
    return {
      clear: () => {
        if (selectHasChartPointSelected(store.getState())) select(-1);
      },
      /** A second press takes the selection back. */
      toggle: (index: number) => select(getSelectedChartPointIndex(store.getState()) === index ? -1 : index),
    };
  }, [dispatch, store]);
};

const Chart = ({
  data: { bars },
  layout,
  initialScrollIndex = 0,
  onViewableItemsChanged,
  ref,
}: ScrollableBarChartProps & { layout: ChartLayout }) => {
  const { clear, toggle } = useSelection();
  const count = bars.length;
  const { newest, oldest, moveTo, scrolling } = useChartScroll({ count, initialIndex: initialScrollIndex, layout, onMove: clear });
  const mean = findMean(bars.slice(0, oldest + 1 + LOADED_AHEAD * layout.barsInView));
  const values = useMemo(() => generateChartValues(bars, mean), [bars, mean]);
  const segments = useMemo(() => toSegments(values.data).toReversed(), [values]);
  const growth = useGrowth(values.yMaxValue);

  const side = useDetailsSide();
  useEffect(() => {
    clear();
    return clear;
  }, [clear, side]);
  useEffect(() => onViewableItemsChanged?.({ newest, oldest }), [onViewableItemsChanged, newest, oldest, count]);
  useImperativeHandle(ref, () => ({ scrollToIndex: (index) => moveTo(index - Math.floor(layout.barsInView / 2)) }));

  const canScroll = count > layout.barsInView;
  const showArrows = { left: values.data.slice(oldest + 1).some(hasAmount), right: values.data.slice(0, newest).some(hasAmount) };
  const viewport = layout.widthGraph + 2 * BarAreaChartConstants.OVERLAY_WIDTH;
  const ahead = DRAWN_AHEAD * layout.barsInView;
  const isNear = (first: number, length: number) => first <= oldest + ahead && first + length > newest - ahead;
  return (
    <>
      <ChartGridLines width={viewport} />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEnabled={canScroll}
        style={{ width: viewport, flexGrow: 0 }}
        // Phones take a percentage of the least width from what the list lies in, which is wider.
        contentContainerStyle={[styles.content, { minWidth: viewport }]}
        {...scrolling}
      >
        {segments.map((segment) => (
          <View key={segment.key} collapsable={false} style={{ width: segment.bars.length * layout.itemWidth, height: '100%' }}>
            {isNear(segment.firstIndex, segment.bars.length) && (
              <ChartSegment bars={segment.bars} firstIndex={segment.firstIndex} layout={layout} growth={growth} onPress={toggle} />
            )}
          </View>
        ))}
      </ScrollView>
      {canScroll && (
        <View style={[styles.fades, { width: viewport }]}>
          <ChartSideFades />
        </View>
      )}
      <ChartYAxisLabels values={[values.yMaxValue, values.yMeanValue, values.yMinValue]} hidesMean={showArrows.right} />
      <ChartNavigationArrows
        showArrows={showArrows}
        onPressChipLeft={() => moveTo(newest + 1)}
        onPressChipRight={() => moveTo(newest - 1)}
      />
    </>
  );
};

/** Amounts as bars, the newest at the right. Other bars, or another place to open at, make it a new chart. */
export const ScrollableBarChart = (props: ScrollableBarChartProps) => {
  const { data, categoryId, initialScrollIndex } = props;
  const screen = useScreenDimensions();
  const [width, measure] = useState(screen.width - 2 * BarAreaChartConstants.GRAPH_CONTAINER_MARGIN);
  const layout = useChartLayout(width, categoryId);
  if (data.bars.length === 0) return null;
  return (
    <View style={styles.chart} onLayout={({ nativeEvent }) => measure(nativeEvent.layout.width)}>
      <Chart {...props} key={`${categoryId} ${layout.barsInView} ${data.bars[0]?.date} ${initialScrollIndex}`} layout={layout} />
    </View>
  );
};

const styles = StyleSheet.create({
  chart: { height: BarAreaChartConstants.GRAPH_HEIGHT },
  content: { justifyContent: 'flex-end', paddingHorizontal: BarAreaChartConstants.OVERLAY_WIDTH },
  fades: { position: 'absolute', top: 0, left: 0, height: BARS_HEIGHT, pointerEvents: 'none' },
});
