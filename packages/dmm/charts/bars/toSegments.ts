import type { ChartBar } from './generateChartValues.ts';

export interface Segment {
  key: string;
  /** The newest first. */
  bars: ChartBar[];
  /** The newest bar's place in the whole chart. */
  firstIndex: number;
}

/** Neighbouring bars of one cycle are drawn together. */
export const toSegments = (bars: readonly ChartBar[]): Segment[] => {
  const segments: Segment[] = [];
  let cycleId: string | undefined;
  bars.forEach((bar, index) => {
    const { date = '', extraData } = bar.bar;
    const segment = segments.at(-1);
    if (segment && cycleId === extraData?.cycleId) segment.bars.push(bar);
    else segments.push({ key: date, bars: [bar], firstIndex: index });
    cycleId = extraData?.cycleId;
  });
  return segments;
};
