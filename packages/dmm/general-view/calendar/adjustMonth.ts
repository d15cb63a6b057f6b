const MONTHS = 12;

/** The number of a month, 1 to 12, that is counted on beyond the year. */
export const adjustMonth = (month: number): number => month % MONTHS || MONTHS;
