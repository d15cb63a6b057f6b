const MOST_COUNTED = 999;

/** A number of transactions, as it is shown. */
export const writeCount = (count: number): string => (count > MOST_COUNTED ? `${MOST_COUNTED}+` : `${count}`);
