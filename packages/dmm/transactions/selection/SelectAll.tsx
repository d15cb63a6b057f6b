import { Box, type TypographyAppearance } from '@component-factory/base';
import { Checkbox, Loader, Typography } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getSelectedTransactions, selectAreAllTransactionsSelected } from '#state/transactions/selectors.ts';
import { useTransactionListContext } from '../context/TransactionListContext.ts';

interface SelectAllProps {
  onPress: (isSelected: boolean) => void;
}

const selectIsAwaitingAll = (state: DmmRootState) => Boolean(getSelectedTransactions(state).isAwaitingAll);

const SelectAllCore = ({ onPress, titleAppearance }: SelectAllProps & { titleAppearance: TypographyAppearance }) => {
  const { t } = useTranslation();
  const transactionIds = useTransactionListContext((list) => list.transactionIds);
  const excludedTransactionIds = useTransactionListContext((list) => list.excludedTransactionIds);
  const hasMore = useTransactionListContext((list) => list.hasMore);
  const areRowsSelected = useSelector((state: DmmRootState) =>
    selectAreAllTransactionsSelected(state, { transactionIds, excludedTransactionIds }),
  );
  const areAllSelected = areRowsSelected && !hasMore;
  const isLoading = useSelector(selectIsAwaitingAll);
  const title = t('DMM.transactionsSections.selection.selectAll');
  const toggle = () => {
    const { selectAll, unselectAll } = DmmFirebaseActionEventsCreators.movementsList;
    (areAllSelected ? unselectAll : selectAll)();
    onPress(!areAllSelected);
  };
  return (
    // Screen readers go to the checkbox itself.
    <Box
      sx={{ pl: 's6', gap: 's4' }}
      styles={{ alignItems: 'center', minHeight: 44, paddingRight: 28 }}
      tabIndex={-1}
      accessibility={{ native: { accessible: false } }}
      onPress={isLoading ? undefined : toggle}
    >
      <Typography appearance={titleAppearance}>{title}</Typography>
      {isLoading ? (
        <Loader width={24} height={24} />
      ) : (
        <Checkbox size="xSmall" checked={areAllSelected} accessibility={{ accessibilityLabel: title }} onPress={toggle} />
      )}
    </Box>
  );
};

const SelectAllTvq = (props: SelectAllProps) => <SelectAllCore {...props} titleAppearance="microcopy-100-03" />;
const SelectAllQx = (props: SelectAllProps) => <SelectAllCore {...props} titleAppearance="body-100-02" />;

/** Selects all transactions of a list, or none. */
export const SelectAll = withMultiApp({ tvq: SelectAllTvq, qx: SelectAllQx });
