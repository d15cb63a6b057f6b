export const FilterType = { Last30Days: 0, Period: 1 } as const;
export type FilterType = (typeof FilterType)[keyof typeof FilterType];

/** Which conversations are shown. Each new record loads them anew. */
export interface HistoryFilterDate {
  filterType: FilterType;
  /** The first moment of the first day and the last of the last, as ISO texts. */
  startDate: string;
  endDate: string;
}
