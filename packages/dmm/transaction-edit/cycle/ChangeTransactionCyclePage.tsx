import { useHandler } from '@component-factory/base';
import { useFocusEffect } from '@react-navigation/native';
import { usePreventBack } from '@vantor/core/screen-kit';
import { difference } from 'es-toolkit';
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useStore } from 'react-redux';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getSelectedTransactions } from '#state/transactions/selectors.ts';
import { EditTransactionsContainer } from '../EditTransactionsContainer.tsx';
import { TransactionOperationBase } from '../TransactionOperationBase.tsx';
import { ChangeCycleButton } from './ChangeCycleButton.tsx';
import { TransactionCycleList } from './TransactionCycleList.tsx';
import { useEditedTransactions } from '../useEditedTransactions.ts';

/** Goes back to a selection without what the customer took out of it in the meantime. */
const useLeave = () => {
  const dispatch = useDispatch();
  const store = useStore<DmmRootState>();
  const { goBack } = useDmmNavigation();
  return useHandler(() => {
    const { primarySelection, secondarySelection } = getSelectedTransactions(store.getState());
    const transactionIds = difference(primarySelection, secondarySelection);
    dispatch(DMMActions.transactions.selectPrimaryTransactions({ transactionIds, isSelected: false }));
    DmmFirebaseActionEventsCreators.changeCycle.close();
    goBack();
  });
};

/** Moves transactions to another cycle. */
export const ChangeTransactionCyclePage = () => {
  const { t } = useTranslation();
  const { transactions, transactionIds, showMulticard } = useEditedTransactions();
  const [cycleSelected, setCycleSelected] = useState<string>();
  const leave = useLeave();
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
        transactions={transactionIds}
        cycleSelected={cycleSelected}
        onPress={(cycleId) => setCycleSelected(cycleId === cycleSelected ? undefined : cycleId)}
      />
      <ChangeCycleButton targetContextCycleId={cycleSelected} transactions={transactions} />
    </EditTransactionsContainer>
  );
};
