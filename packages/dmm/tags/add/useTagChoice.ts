import { difference, intersection } from 'es-toolkit';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { MAX_TAGS_PER_TRANSACTION } from '#constants/limits.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getAllTags, selectTagsByTransactionId, selectTagsThatAreNotSharedByAllTransactions } from '#state/tags/selectors.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { useShownTags } from '../useShownTags.ts';

const selectOffer = (state: DmmRootState, transactions: readonly DmmTransaction[], removeTags: boolean) =>
  removeTags
    ? selectTagsByTransactionId(
        state,
        transactions.flatMap(({ tagIds = [] }) => tagIds),
      )
    : selectTagsThatAreNotSharedByAllTransactions(state, transactions);

interface TagChoice {
  transactions: readonly DmmTransaction[];
  /** The tags are taken off. */
  removeTags: boolean;
}

/** The tags that transactions can get or lose, and those of them that the customer has chosen. A tag that is created meanwhile is chosen, too. */
export const useTagChoice = ({ transactions, removeTags }: TagChoice) => {
  const offer = useSelector((state: DmmRootState) => selectOffer(state, transactions, removeTags));
  const tagIds = useShownTags(offer);
  const [chosenIds, choose] = useState<string[]>([]);
  const selectedIds = intersection(chosenIds, tagIds);
  // Those that are being saved are on the transactions already.
  const addedIds = selectedIds.filter((id) => id in offer);
  const count = Math.max(0, ...transactions.map((transaction) => transaction.tagIds?.length ?? 0)) + addedIds.length;
  const room = removeTags ? Infinity : MAX_TAGS_PER_TRANSACTION - count;

  const existingIds = Object.keys(useSelector(getAllTags));
  const [firstIds] = useState(existingIds);
  const [createdIds, setCreatedIds] = useState<string[]>([]);
  const newIds = difference(existingIds, [...firstIds, ...createdIds]);
  if (newIds.length > 0) {
    setCreatedIds([...createdIds, ...newIds]);
    if (!removeTags) choose([...selectedIds, ...newIds.slice(0, Math.max(0, room))]);
  }
  return { tagIds, selectedIds, choose, count, room, createdIds };
};
