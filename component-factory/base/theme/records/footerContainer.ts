export type FooterContainerRecord = Readonly<Record<string, unknown>>;
