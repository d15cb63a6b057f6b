export type StepperRecord = Readonly<Record<string, unknown>>;
