import { Box, type SxColor } from '@component-factory/base';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useDispatch, useSelector } from 'react-redux';
import { HeaderBase } from '#components/header/HeaderBase.tsx';
import type { HeaderBaseProps } from '#components/header/HeaderBaseCore.tsx';
import { SelectionBarMode } from '#constants/SelectionBarMode.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { selectCategoriesIdsByTransactionsIds } from '#state/transactions/selectors.ts';
import { areAllItemsEqual } from '#utilities/areAllItemsEqual.ts';
import { CardItem } from './CardItem.tsx';
import { MulticardItem } from './MulticardItem.tsx';

interface TransactionOperationBaseProps {
  headerProps: HeaderBaseProps;
  /** Of those that are being edited. */
  transactionIds: readonly string[];
  /** One card stands for all of them, and leads to their list. */
  showMulticard: boolean;
  backgroundColor?: SxColor;
}

interface SelectedTransactionsProps extends Pick<TransactionOperationBaseProps, 'transactionIds'> {
  /** They are getting another category; nothing can be opened. */
  isLoading?: boolean;
  /** In place of the list in which the selection was made. */
  onPress?: () => void;
}

/** One card for all selected transactions, which leads to their list. */
export const SelectedTransactions = ({ transactionIds, isLoading = false, onPress }: SelectedTransactionsProps) => {
  const dispatch = useDispatch();
  const { navigate, canOpen } = useDmmNavigation();
  const categoryIds = useSelector((state: DmmRootState) => selectCategoriesIdsByTransactionsIds(state, transactionIds));
  const review = () => {
    dispatch(DMMActions.transactions.updateSelectionMode(SelectionBarMode.ACTIVE_SELECT_ALL));
    navigate(DMMPaths.DMM_TRANSACTIONS_LIST_SELECTED_PAGE);
  };
  const open = onPress ?? (canOpen(DMMPaths.DMM_TRANSACTIONS_LIST_SELECTED_PAGE) ? review : undefined);
  return (
    <MulticardItem
      isLoading={isLoading}
      nTransactionsSelected={transactionIds.length}
      defaultCategoryId={areAllItemsEqual(categoryIds) ? categoryIds[0] : undefined}
      onPress={isLoading ? undefined : open}
    />
  );
};

const TransactionOperationBaseCore = ({ headerProps, transactionIds, showMulticard, backgroundColor }: TransactionOperationBaseProps) => (
  <Box styles={{ flexDirection: 'column', width: '100%' }} sx={{ bg: backgroundColor, pb: 's7' }}>
    <HeaderBase iconLeft {...headerProps} />
    <Box styles={{ width: '100%', justifyContent: 'center' }} sx={{ pt: 's7' }}>
      {showMulticard ? <SelectedTransactions transactionIds={transactionIds} /> : <CardItem transactionId={transactionIds[0]} />}
    </Box>
  </Box>
);

const TransactionOperationBaseTvq = (props: TransactionOperationBaseProps) => (
  <TransactionOperationBaseCore backgroundColor="color_01.70" {...props} />
);
const TransactionOperationBaseQx = (props: TransactionOperationBaseProps) => (
  <TransactionOperationBaseCore backgroundColor="color_01.60" {...props} />
);

/** The top of a page that edits transactions: its header, and a card for them. */
export const TransactionOperationBase = withMultiApp({ tvq: TransactionOperationBaseTvq, qx: TransactionOperationBaseQx });
