import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { EmptyStateBase } from '#components/empty-state/EmptyStateBase.tsx';
import { areFiltersDirty } from '#filters/areFiltersDirty.ts';
import { getCurrentCycleId, selectSelectedCycleId } from '#state/base/selectors.ts';
import type { TransactionsListProps } from './TransactionsListProps.ts';

type TransactionsEmptyStateTextProps = Pick<TransactionsListProps, 'cycleIds' | 'filters' | 'preview' | 'externalEmptyState'>;

/** Says why there are no transactions. */
export const TransactionsEmptyStateText = ({ cycleIds, filters, preview = false, externalEmptyState }: TransactionsEmptyStateTextProps) => {
  const { t } = useTranslation();
  const selectedCycleId = useSelector(selectSelectedCycleId);
  const currentCycleId = useSelector(getCurrentCycleId);
  const texts = 'DMM.transactions.emptyState';

  const getText = () => {
    if (!preview && (filters?.searchText || areFiltersDirty(filters))) return t(`${texts}.search`);
    const isPeriod = filters?.dates?.startDate !== filters?.dates?.endDate || (cycleIds && cycleIds.length > 1);
    if (isPeriod) return t(`${texts}.${selectedCycleId === currentCycleId ? 'noTransactionsCurrentCycle' : 'noTransactions'}`);
    return externalEmptyState ?? t(`${texts}.search`);
  };
  return (
    <EmptyStateBase
      sx={{ pt: 's8', ph: 's8', pb: 's6' }}
      textBlock={{
        text: getText(),
        baseProps: { appearance: 'body-75-02', colorsLevel: 'neutralPrimary' },
        boldProps: { appearance: 'microcopy-100-04' },
      }}
    />
  );
};
