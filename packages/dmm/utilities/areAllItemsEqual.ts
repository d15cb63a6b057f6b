/**
 * Strict comparison with the first item: an empty list passes, a list holding NaN doesn't.
 */
export const areAllItemsEqual = (items: readonly unknown[]): boolean => items.every((item) => item === items[0]);
