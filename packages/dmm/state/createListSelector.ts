import { createSelectorCreator, weakMapMemoize } from '@reduxjs/toolkit';

const haveSameItems = (one: unknown, other: unknown): boolean => {
  if (!Array.isArray(one) || !Array.isArray(other)) return one === other;
  return one.length === other.length && one.every((item, index) => item === other[index]);
};

/** A selector of a list, which answers its last list again while the new one would hold the same items. */
export const createListSelector = createSelectorCreator({
  memoize: weakMapMemoize,
  memoizeOptions: { resultEqualityCheck: haveSameItems },
});
