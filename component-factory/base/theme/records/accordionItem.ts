export type AccordionItemRecord = Readonly<Record<string, unknown>>;
