export type TooltipRecord = Readonly<Record<string, unknown>>;
