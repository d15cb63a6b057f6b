import { describeFailure } from '@vantor/core/effects';
import { useFetchOnDependencyUpdate } from '@vantor/core/loading';
import { useTransferContext } from '#confirmation/useTransferContext.ts';
import { TransferOperation } from '#enums/TransferOperation.ts';
import { NestraService } from '#service/NestraService.ts';

const NONE: readonly number[] = [];

/** Amounts that customers often put aside from an account. */
export const useAmountSuggestions = (accountId: number) => {
  const { ask } = useTransferContext({ accountId, operation: TransferOperation.DepositAndCreateGoal });
  const fetch = async () => {
    try {
      return (await ask(() => NestraService.transferAmountSuggestions({ accountId })))?.transferAmountSuggestions;
    } catch (error) {
      console.log('AmountSelector - initContext:', describeFailure(error));
      throw error;
    }
  };
  const { data: amountsSuggestions = NONE } = useFetchOnDependencyUpdate(fetch, accountId);
  return { amountsSuggestions };
};
