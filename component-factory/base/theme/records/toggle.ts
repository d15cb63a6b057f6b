export type ToggleRecord = Readonly<Record<string, unknown>>;
