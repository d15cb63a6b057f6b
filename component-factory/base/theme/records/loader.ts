export type LoaderRecord = Readonly<Record<string, unknown>>;
