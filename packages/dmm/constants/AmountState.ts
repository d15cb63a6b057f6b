/** How a cycle's spending compares with the average; the codes end the keys of the texts that say so. */
export const AmountState = { ABOVE: 'above', SAME: 'same', BELOW: 'below' } as const;
export type AmountState = (typeof AmountState)[keyof typeof AmountState];
