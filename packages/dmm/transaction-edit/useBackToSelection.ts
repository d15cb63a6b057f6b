import { useHandler } from '@component-factory/base';
import { difference } from 'es-toolkit';
import { useStore } from 'react-redux';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getSelectedTransactions } from '#state/transactions/selectors.ts';

/** Goes back to a selection without what the customer took out of it in the meantime. */
export const useBackToSelection = () => {
  const store = useStore<DmmRootState>();
  const { goBack } = useDmmNavigation();
  return useHandler(() => {
    const { primarySelection, secondarySelection } = getSelectedTransactions(store.getState());
    const transactionIds = difference(primarySelection, secondarySelection);
    store.dispatch(DMMActions.transactions.selectPrimaryTransactions({ transactionIds, isSelected: false }));
    goBack();
  });
};
