import { useHandler } from '@component-factory/base';
import { noop } from 'es-toolkit';
import { useDispatch } from 'react-redux';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';

/** The customer isn't asked about these transactions again. The service itself tells of a failure. */
export const useMarkViewed = () => {
  const dispatch = useDispatch();
  return useHandler(() => {
    dispatch(DMMActions.transactions.clearOffCycleTransactions());
    void DMMService.setOffCycleTransactionsViewed().catch(noop);
  });
};
