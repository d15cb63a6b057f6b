import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import type { CommandReply } from '#service/replies/operations.ts';
import { toastsSlice } from '../toasts/toastsSlice.ts';
import type { GlobalToastInfo } from '../toasts/types.ts';
import { getCorrelationId } from './getCorrelationId.ts';
import { pendingOperationsSlice } from './pendingOperationsSlice.ts';
import type { PendingOperation } from './types.ts';

export interface Aftermath extends Omit<PendingOperation, 'correlationId'> {
  /** Tells how the command ended, on whatever page is open then. */
  toast?: Omit<GlobalToastInfo, 'correlationId'>;
}

/** For changes that go on when their page is left: `await startCommand(() => DMMService.deleteTag(request), { toast })`. Fails when the service refuses. */
export const useStartCommand = () => {
  const dispatch = useDispatch();
  return useCallback(
    async (send: () => Promise<CommandReply>, { toast, ...operation }: Aftermath = {}): Promise<string> => {
      const correlationId = getCorrelationId(await send());
      if (toast) dispatch(toastsSlice.actions.addGlobalToastInfo({ correlationId, ...toast }));
      dispatch(pendingOperationsSlice.actions.addPendingOperation({ correlationId, ...operation }));
      return correlationId;
    },
    [dispatch],
  );
};
