export type TabsRecord = Readonly<Record<string, unknown>>;
