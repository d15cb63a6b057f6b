import { describeFailure } from '@vantor/core/effects';
import { useFetchOnDependencyUpdate } from '@vantor/core/loading';
import { TransferOperation } from '#enums/TransferOperation.ts';
import { NestraService } from '#service/NestraService.ts';

const NONE: readonly number[] = [];

/** Amounts that customers often put aside from an account. */
export const useAmountSuggestions = (accountId: number) => {
  const fetch = async () => {
    try {
      await NestraService.initTransferContextOperation({ accountId, operation: TransferOperation.DepositAndCreateGoal });
      return (await NestraService.transferAmountSuggestions({ accountId })).transferAmountSuggestions;
    } catch (error) {
      console.log('AmountSelector - initContext:', describeFailure(error));
      throw error;
    }
  };
  const { data: amountsSuggestions = NONE } = useFetchOnDependencyUpdate(fetch, accountId);
  return { amountsSuggestions };
};
