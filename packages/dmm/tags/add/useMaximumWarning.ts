import { useTranslation } from 'react-i18next';
import type { DmmTransaction } from '#state/transactions/types.ts';

/** Tells which of the transactions leave no room for another tag. */
export const useMaximumWarning = (transactions: readonly DmmTransaction[]): string => {
  const { t } = useTranslation();
  const counts = transactions.map(({ tagIds = [] }) => tagIds.length);
  const most = Math.max(...counts);
  const nTransactions = counts.filter((count) => count === most).length;
  if (transactions.length <= 1) return t('DMM.tags.maxTagsWarning');
  if (nTransactions === 1) return t('DMM.tags.maxTagsWarningMultipleSelectionSingle');
  return t('DMM.tags.maxTagsWarningMultipleSelectionPlural', { nTransactions });
};
