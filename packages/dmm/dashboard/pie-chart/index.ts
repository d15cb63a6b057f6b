export { PieChart } from './PieChart.tsx';
export { PieChartWithOuterIcons, type PieChartWithOuterIconsProps } from './PieChartWithOuterIcons.tsx';
export { PieChartWithOuterLabels, type PieChartWithOuterLabelsProps } from './PieChartWithOuterLabels.tsx';
export type { PieChartProps, PieSlice } from './types.ts';
