export type LateralMenuRecord = Readonly<Record<string, unknown>>;
