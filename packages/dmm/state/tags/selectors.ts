import { createSelector } from '@reduxjs/toolkit';
import { intersection, isEqual, omit, pick } from 'es-toolkit';
import type { DmmRootState } from '../DmmRootState.ts';
import { perArgument } from '../perArgument.ts';
import type { DmmTransaction } from '../transactions/types.ts';

export const selectTagsEntireState = ({ appState }: DmmRootState) => appState.dmm.tags;
/** Each tag's name by its id. */
export const getAllTags = (state: DmmRootState) => selectTagsEntireState(state).tags;
export const getHasUsedTagsFlag = (state: DmmRootState) => selectTagsEntireState(state).hasUsedTagsFlag;
export const getTagsContextId = (state: DmmRootState) => selectTagsEntireState(state).contextId;

export const selectTagNameById = (state: DmmRootState, tagId: string): string | undefined => getAllTags(state)[tagId];

type Names = Record<string, string>;

/** Answers its last names again while the new ones would be the same. */
const createNamesSelector = (choose: (tags: Names) => Names) =>
  createSelector([getAllTags], choose, { memoizeOptions: { resultEqualityCheck: isEqual } });

/** The names, by id, of those of the given tags that exist. */
export const selectTagsByTransactionId = perArgument((tagIds: string[] = []) => createNamesSelector((tags) => pick(tags, tagIds)));

const selectTagsWithout = perArgument((tagIds: string[]) => createNamesSelector((tags) => omit(tags, tagIds)));

/** The names, by id, of the tags that at least one of the transactions lacks. */
export const selectTagsThatAreNotSharedByAllTransactions = (state: DmmRootState, transactions: readonly DmmTransaction[]) => {
  const [first = [], ...others] = transactions.map(({ tagIds = [] }) => tagIds);
  return selectTagsWithout(
    state,
    others.reduce((shared, tagIds) => intersection(shared, tagIds), first),
  );
};
