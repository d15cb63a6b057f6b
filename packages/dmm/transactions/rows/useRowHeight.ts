import { createLook } from '@vantor/core/screen-kit';
import { FlashTransactionItemHeight } from '#state/transactions/FlashTransactionItem.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';

const useHeights = createLook({
  tvq: { plain: FlashTransactionItemHeight.TRANSACTION, tagged: FlashTransactionItemHeight.TRANSACTION_WITH_TAGS },
  qx: { plain: 64, tagged: 96 },
});

/** How high a transaction's row is at least, in points: a long title takes a second line. */
export const useRowHeight = ({ tagIds }: DmmTransaction): number => useHeights()[tagIds?.length ? 'tagged' : 'plain'];
