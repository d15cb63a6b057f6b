/** What an amount counts for where sizes are compared: nothing, if it isn't known. */
export const toSize = (amount = 0): number => (Number.isNaN(amount) ? 0 : amount);
