import { useFocusEffect } from '@react-navigation/native';
import { usePreventBack } from '@vantor/core/screen-kit';
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import type { DMMPaths } from '#navigation/DMMPaths.ts';
import { useRouteDMM } from '#navigation/useRouteDMM.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { selectCycleToDisable } from '#state/transactions/selectors.ts';
import { EditTransactionsContainer } from '../EditTransactionsContainer.tsx';
import { TransactionOperationBase } from '../TransactionOperationBase.tsx';
import { useBackToSelection } from '../useBackToSelection.ts';
import { useEditedTransactions } from '../useEditedTransactions.ts';
import { ChangeCycleButton } from './ChangeCycleButton.tsx';
import { TransactionCycleList } from './TransactionCycleList.tsx';

/** Moves transactions to another cycle. */
export const ChangeTransactionCyclePage = () => {
  const { t } = useTranslation();
  const transaction = useRouteDMM<typeof DMMPaths.DMM_CHANGE_TRANSACTION_CYCLE>().params?.transaction;
  const { transactions, transactionIds, showMulticard } = useEditedTransactions(transaction && [transaction.id]);
  const ownCycleId = useSelector((state: DmmRootState) => selectCycleToDisable(state, transactionIds));
  const [chosenId, choose] = useState<string>();
  const cycleSelected = chosenId === ownCycleId ? undefined : chosenId; // an earlier move may just have ended there
  const goBackToSelection = useBackToSelection();
  const leave = () => {
    DmmFirebaseActionEventsCreators.changeCycle.close();
    goBackToSelection();
  };
  usePreventBack({ onBackAction: leave });
  useFocusEffect(useCallback(() => DmmFirebaseScreenEventsCreators.changeCycle(), []));
  return (
    <EditTransactionsContainer disableSafeAreaBottom>
      <TransactionOperationBase
        headerProps={{ title: t('DMM.changeTransactionCycle.header'), onPressLeft: leave }}
        transactionIds={transactionIds}
        showMulticard={showMulticard}
      />
      <TransactionCycleList
        ownCycleId={ownCycleId}
        cycleSelected={cycleSelected}
        onPress={(cycleId) => choose(cycleId === cycleSelected ? undefined : cycleId)}
      />
      <ChangeCycleButton targetContextCycleId={cycleSelected} transactions={transactions} />
    </EditTransactionsContainer>
  );
};
