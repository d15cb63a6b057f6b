import { Box, useScreenDimensions } from '@component-factory/base';
import { LineAreaHistoryChart } from '@vantor/core/widgets';
import { range } from 'es-toolkit';

const pointsUntil = (today: number) =>
  range(31).map((day) => ({
    averageAmount: 40 * day + 300 * Math.floor(day / 8),
    spentAmount: day > today ? undefined : 35 * day + (day > 4 ? 420 : 0) + (day > 12 ? 380 : 0),
    mark: day === today,
  }));
const LABELS = { average: '2.100,00  EUR / Mês', today: '23 Dez' };

export const Page = () => {
  const graphWidth = useScreenDimensions().width - 32;
  return (
    <Box styles={{ flexDirection: 'column', gap: 24 }}>
      <LineAreaHistoryChart data={{ points: pointsUntil(17) }} labels={LABELS} graphWidth={graphWidth} />
      <LineAreaHistoryChart data={{ points: pointsUntil(0) }} labels={LABELS} graphWidth={graphWidth} xMinValue={-2} />
      <LineAreaHistoryChart labels={LABELS} />
    </Box>
  );
};
