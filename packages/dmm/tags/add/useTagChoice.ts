import { difference, intersection, pickBy } from 'es-toolkit';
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
  /** Of the tags that the customer creates meanwhile: they are chosen, too. */
  createdNames: readonly string[];
}

/** The tags that transactions can get or lose, and those of them that the customer has chosen. */
export const useTagChoice = ({ transactions, removeTags, createdNames }: TagChoice) => {
  const offer = useSelector((state: DmmRootState) => selectOffer(state, transactions, removeTags));
  const tagIds = useShownTags(offer);
  const [chosenIds, choose] = useState<string[]>([]);
  const selectedIds = intersection(chosenIds, tagIds);
  // Those that are being saved are on the transactions already.
  const addedIds = selectedIds.filter((id) => id in offer);
  const count = Math.max(0, ...transactions.map((transaction) => transaction.tagIds?.length ?? 0)) + addedIds.length;
  const room = removeTags ? Infinity : MAX_TAGS_PER_TRANSACTION - count;

  const existing = useSelector(getAllTags);
  const [firstIds] = useState(Object.keys(existing));
  const [createdIds, setCreatedIds] = useState<string[]>([]);
  const ownIds = Object.keys(pickBy(existing, (name) => createdNames.some((created) => created.trim() === name.trim())));
  const newIds = difference(ownIds, [...firstIds, ...createdIds]);
  if (newIds.length > 0) {
    setCreatedIds([...createdIds, ...newIds]);
    if (!removeTags) choose([...selectedIds, ...newIds.slice(0, Math.max(0, room))]);
  }
  return { tagIds, selectedIds, choose, count, room, createdIds };
};
