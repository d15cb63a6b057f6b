export type HeaderNavBarRecord = Readonly<Record<string, unknown>>;
