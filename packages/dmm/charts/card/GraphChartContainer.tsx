import { Box } from '@component-factory/base';
import type { ComponentType } from 'react';
import { VisualizationMode } from '#constants/VisualizationMode.ts';
import { BarAreaChartConstants } from '../bars/BarAreaChartConstants.ts';
import { DailyBarChart } from '../DailyBarChart.tsx';
import { GraphLoadingSkeleton } from '../loading/GraphLoadingSkeleton.tsx';
import { CloseBarChart, LastSixMonthsBarChart, LastTwelveMonthsBarChart } from '../PeriodBarCharts.tsx';
import { useVisualizationMode } from '../useVisualizationMode.ts';

const CHARTS: Record<VisualizationMode, ComponentType<{ categoryId?: string }>> = {
  [VisualizationMode.DAILY]: DailyBarChart,
  [VisualizationMode.CLOSED_CYCLE]: CloseBarChart,
  [VisualizationMode.MONTHS6]: LastSixMonthsBarChart,
  [VisualizationMode.MONTHS12]: LastTwelveMonthsBarChart,
};

const GraphChartSwitcher = ({ categoryId }: { categoryId?: string }) => {
  const Chart = CHARTS[useVisualizationMode(categoryId)];
  return <Chart categoryId={categoryId} />;
};

interface GraphChartContainerProps {
  categoryId?: string;
  isLoading: boolean;
}

/** The chart of the period that the card stands on. */
export const GraphChartContainer = ({ categoryId, isLoading }: GraphChartContainerProps) => {
  const isClosed = useVisualizationMode(categoryId) === VisualizationMode.CLOSED_CYCLE;
  return (
    <Box styles={{ flexDirection: 'column', height: BarAreaChartConstants.GRAPH_HEIGHT }} sx={{ mt: 's8', mb: isClosed ? 's8' : 's0' }}>
      <GraphChartSwitcher categoryId={categoryId} />
      {isLoading && <GraphLoadingSkeleton />}
    </Box>
  );
};
