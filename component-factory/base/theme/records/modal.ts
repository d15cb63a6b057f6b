export type ModalRecord = Readonly<Record<string, unknown>>;
