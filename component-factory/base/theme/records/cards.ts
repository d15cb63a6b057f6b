export type CardsRecord = Readonly<Record<string, unknown>>;
