export type DatePickerRecord = Readonly<Record<string, unknown>>;
