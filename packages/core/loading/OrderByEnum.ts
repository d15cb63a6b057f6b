/** The direction in which a list is sorted. */
export const OrderByEnum = { ASC: 'Ascending', DESC: 'Descending' } as const;
export type OrderByEnum = (typeof OrderByEnum)[keyof typeof OrderByEnum];
