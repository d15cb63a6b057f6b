export { generateHistoryGraph, type HistoryGraph, type HistoryGraphOptions, type HistoryPoint } from './generateHistoryGraph.ts';
export { useLineAreaHistoryChartTheme } from './historyChartTheme.ts';
export { LineAreaHistoryChart, type LineAreaHistoryChartProps } from './LineAreaHistoryChart.tsx';
