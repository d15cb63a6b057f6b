export type SliderRecord = Readonly<Record<string, unknown>>;
