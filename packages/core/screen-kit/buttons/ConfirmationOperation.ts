/** How far the operation is that a button confirms. */
export const ConfirmationOperation = { confirm: 'Confirm', loading: 'Loading', done: 'Done' } as const;
export type ConfirmationOperation = (typeof ConfirmationOperation)[keyof typeof ConfirmationOperation];
