export type ComposedElementRecord = Readonly<Record<string, unknown>>;
