import { Box, type SpacingStep, useScreenDimensions } from '@component-factory/base';
import { createLook } from '@vantor/core/screen-kit';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance } from 'react-native';
import { useCycleName } from '#cycles/useCycleName.ts';
import type { SavedInvestedEntry } from '../useSavedInvestedData.ts';
import { ChartTooltip } from './ChartTooltip.tsx';
import { getScrollOffset, MARGIN_BETWEEN } from './measures.ts';
import { MonthChartBar } from './MonthChartBar.tsx';

interface ChartProps {
  months: readonly SavedInvestedEntry[];
  selectedCycleId: string;
  maxAmount: number;
  onMonthBarPress: (cycleId: string) => void;
}

/** Leaves room for the tooltip. */
const useLook = createLook<{ paddingBottom: SpacingStep }>({ tvq: { paddingBottom: 's11' }, qx: { paddingBottom: 's13' } });

const positionOf = (index: number, count: number) => {
  if (index === 0) return 'flex-end';
  return index === count - 1 ? 'flex-start' : 'center';
};

/** A bar for each month. It opens at the selected one, and stays where the customer scrolls it. */
export const Chart = ({ months, selectedCycleId, maxAmount, onMonthBarPress }: ChartProps) => {
  const { paddingBottom } = useLook();
  const { width } = useScreenDimensions();
  const toName = useCycleName();
  const scroller = useRef<ScrollViewInstance>(null);
  const [x] = useState(() =>
    getScrollOffset(
      months.findIndex(({ cycleId }) => cycleId === selectedCycleId),
      months.length,
      width,
    ),
  );
  useEffect(() => scroller.current?.scrollTo({ x, animated: false }), [x]);
  return (
    <ScrollView ref={scroller} horizontal showsHorizontalScrollIndicator={false} contentOffset={{ x, y: 0 }}>
      <Box sx={{ pb: paddingBottom }} style={{ paddingRight: MARGIN_BETWEEN }}>
        {months.map(({ cycleId, label, month, startDate, amount: signedAmount }, index) => {
          const amount = Math.max(signedAmount, 0);
          const isSelected = cycleId === selectedCycleId;
          return (
            <Box key={cycleId} style={{ marginLeft: MARGIN_BETWEEN }}>
              <MonthChartBar
                isSelected={isSelected}
                amount={amount}
                maxAmount={maxAmount}
                label={label}
                name={toName({ cycleMonth: month, startDate })}
                onPress={() => onMonthBarPress(cycleId)}
              />
              {isSelected && <ChartTooltip amount={amount} position={positionOf(index, months.length)} />}
            </Box>
          );
        })}
      </Box>
    </ScrollView>
  );
};
