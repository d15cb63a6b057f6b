/** How far the operation is that the customer confirms. */
export const OperationStatus = { Pending: 'Pending', Done: 'Done', Loading: 'Loading' } as const;
export type OperationStatus = (typeof OperationStatus)[keyof typeof OperationStatus];
