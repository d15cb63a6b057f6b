/** What the dashboard's chart shows; also the position in its switch. */
export const GraphTabEnum = { Income: 0, Expenses: 1 } as const;
export type GraphTabEnum = (typeof GraphTabEnum)[keyof typeof GraphTabEnum];
