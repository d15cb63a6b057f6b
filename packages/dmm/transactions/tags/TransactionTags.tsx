import { useSelector } from 'react-redux';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { selectTagsByTransactionId } from '#state/tags/selectors.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { convertTagsDictionaryToArray } from '#utilities/convertTagsDictionaryToArray.ts';
import { TagsHorizontalScroll } from './TagsHorizontalScroll.tsx';

/** The tags that the customer gave a transaction; nothing without any. */
export const TransactionTags = ({ item }: { item: DmmTransaction }) => {
  const tags = useSelector((state: DmmRootState) => selectTagsByTransactionId(state, item.tagIds));
  const transactionTags = convertTagsDictionaryToArray(tags);
  // Another transaction's strip begins anew, although its row is the same.
  return transactionTags.length > 0 && <TagsHorizontalScroll key={item.id} transactionId={item.id} transactionTags={transactionTags} />;
};
