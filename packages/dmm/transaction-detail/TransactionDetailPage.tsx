import { ContainerWhiteGrow } from '@vantor/core/screen-kit';
import { noop } from 'es-toolkit';
import { ScrollView } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { HeaderGoBack } from '#components/header/HeaderBase.tsx';
import type { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { useRouteDMM } from '#navigation/useRouteDMM.ts';
import { OperationDynamicProperties } from '#operation-properties/index.ts';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';
import { getIsTransactionDetailFirstEntrance } from '#state/base/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { selectTagsByTransactionId } from '#state/tags/selectors.ts';
import { selectSearchTransactionsById } from '#state/transactions/selectors.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { CategoryBlock } from './category/CategoryBlock.tsx';
import { ExcludeTransactionFromAnalysis } from './exclusion/ExcludeTransactionFromAnalysis.tsx';
import { TransactionInfoBlock } from './info/TransactionInfoBlock.tsx';
import { InsightsCarousel } from './insights/InsightsCarousel.tsx';
import { TransactionDetailWalkthrough } from './walkthrough/TransactionDetailWalkthrough.tsx';

const INSETS = { right: 1 };

const TransactionDetail = ({ transaction, tags }: { transaction?: DmmTransaction; tags: Record<string, string> }) => (
  <ContainerWhiteGrow>
    <HeaderGoBack />
    <ScrollView scrollIndicatorInsets={INSETS}>
      <CategoryBlock transaction={transaction} />
      <TransactionInfoBlock transaction={transaction} />
      {transaction && !transaction.excludedFromAnalysis && (
        <InsightsCarousel brandId={transaction.brandId} brandLogo={transaction.brandLogo} cycleId={transaction.cycleId} />
      )}
      <OperationDynamicProperties
        transaction={transaction}
        tagsTransaction={tags}
        operationProperties={transaction?.properties}
        showLastDivider
      />
      <ExcludeTransactionFromAnalysis transactionDetailUpdated={transaction} />
    </ScrollView>
  </ContainerWhiteGrow>
);

/** One transaction: what the bank knows of it, and what the customer can change. The first time, a tour comes before it. */
export const TransactionDetailPage = () => {
  const { transactionId, mockedTransaction } = useRouteDMM<typeof DMMPaths.DMM_TRANSACTION_DETAIL>().params;
  const dispatch = useDispatch();
  const { goBack } = useDmmNavigation();
  const storedTransaction = useSelector((state: DmmRootState) => selectSearchTransactionsById(state, transactionId));
  const tags = useSelector((state: DmmRootState) => selectTagsByTransactionId(state, storedTransaction?.tagIds));
  const isFirstEntrance = useSelector(getIsTransactionDetailFirstEntrance);

  const transaction = mockedTransaction ?? storedTransaction;
  // Without properties there is nothing to lead through.
  const canTour = transaction?.properties?.length && !transaction.excludedFromAnalysis;
  const endTour = () => {
    if (mockedTransaction) return goBack();
    DMMService.setTransactionDetailsFirstEntrance().catch(noop); // told already
    dispatch(DMMActions.base.updateIsTransactionDetailFirstEntrance(false));
  };
  if (canTour && (isFirstEntrance || mockedTransaction)) {
    return <TransactionDetailWalkthrough transaction={transaction} onCloseWalkthrough={endTour} />;
  }
  return <TransactionDetail transaction={transaction} tags={tags} />;
};
