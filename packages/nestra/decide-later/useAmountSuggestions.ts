import { describeFailure } from '@vantor/core/effects';
import { useEffect, useState } from 'react';
import { useTransferContext } from '#confirmation/useTransferContext.ts';
import { TransferOperation } from '#enums/TransferOperation.ts';
import { NestraService } from '#service/NestraService.ts';

const NONE: readonly number[] = [];

/** Amounts that customers often put aside from an account. */
export const useAmountSuggestions = (accountId: number) => {
  const { ask } = useTransferContext({ accountId, operation: TransferOperation.DepositAndCreateGoal });
  const [amountsSuggestions, setSuggestions] = useState(NONE);
  useEffect(() => {
    let isLatest = true;
    ask(() => NestraService.transferAmountSuggestions({ accountId })).then(
      (answer) => isLatest && setSuggestions(answer?.transferAmountSuggestions ?? NONE),
      (error: unknown) => console.log('AmountSelector - initContext:', describeFailure(error)),
    );
    return () => {
      isLatest = false;
    };
  }, [ask, accountId]);
  return { amountsSuggestions };
};
