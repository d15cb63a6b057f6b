export type ToastRecord = Readonly<Record<string, unknown>>;
