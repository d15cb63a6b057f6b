/** What the details view shows; also the position in its switch. */
export const DetailsViewMode = { INCOME: 0, OUTCOME: 1 } as const;
export type DetailsViewMode = (typeof DetailsViewMode)[keyof typeof DetailsViewMode];
