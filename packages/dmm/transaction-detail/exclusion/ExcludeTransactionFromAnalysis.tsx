import { Box } from '@component-factory/base';
import { useEffect } from 'react';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { RequestState } from '#constants/RequestState.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { isFixed } from '#transactions/isFixed.ts';
import { isExclusionRunning } from '#transactions/isExclusionRunning.ts';
import { FailedExclusions } from '#transactions/sections/FailedExclusions.tsx';
import { useToggleExclusion } from '#transactions/useToggleExclusion.ts';
import { ExclusionRow } from './ExclusionRow.tsx';

/** Takes the transaction out of the analysis, or back into it. */
export const ExcludeTransactionFromAnalysis = ({
  transactionDetailUpdated: transaction,
}: {
  transactionDetailUpdated?: DmmTransaction;
}) => {
  const toggleExclusion = useToggleExclusion();
  const hasFailed = transaction?.updatedExcludedRequestStatus === RequestState.ERROR;
  useEffect(() => {
    if (hasFailed) DmmFirebaseScreenEventsCreators.errorExcludeTransaction();
  }, [hasFailed]);

  const toggle = () => {
    if (!transaction || isExclusionRunning(transaction)) return;
    DmmFirebaseActionEventsCreators.movementDetail.toogle(transaction.excludedFromAnalysis ? 'off' : 'on');
    toggleExclusion(transaction);
  };
  return (
    <Box sx={{ ph: 's7', pt: 's6', pb: 's8' }}>
      <ExclusionRow on={transaction?.excludedFromAnalysis ?? false} disabled={isFixed(transaction)} onPress={toggle} />
      <FailedExclusions />
    </Box>
  );
};
