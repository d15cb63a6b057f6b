export type DonutChartRecord = Readonly<Record<string, unknown>>;
