import { useState } from 'react';
import { useSelector } from 'react-redux';
import { RequestState } from '#constants/RequestState.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';

/** Follows a change to the customer's tags, by its correlation id, until they show it or it has failed. */
export const useAwaitedChange = () => {
  const [correlationId, awaitChange] = useState<string>();
  const isUnderWay = useSelector(
    ({ appState: { dmm } }: DmmRootState) =>
      correlationId !== undefined &&
      (dmm.pendingOperations.pendingOperations.some((held) => held.correlationId === correlationId) ||
        dmm.tags.statusGetTags === RequestState.LOADING),
  );
  if (correlationId !== undefined && !isUnderWay) awaitChange(undefined);
  return { isAwaited: isUnderWay, awaitChange };
};
