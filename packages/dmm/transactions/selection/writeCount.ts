const MOST_COUNTED = 999;

/** A number of transactions, as it is shown. */
export const writeCount = (count: number, hasMore = false): string =>
  `${Math.min(count, MOST_COUNTED)}${hasMore || count > MOST_COUNTED ? '+' : ''}`;
