export type DraggableGridRecord = Readonly<Record<string, unknown>>;
