export type ArcChartRecord = Readonly<Record<string, unknown>>;
