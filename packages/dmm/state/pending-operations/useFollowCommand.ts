import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { pendingOperationsSlice } from './pendingOperationsSlice.ts';
import type { CommandEnd, PendingOperation } from './types.ts';

const { followCommandRequest } = pendingOperationsSlice.actions;

/** For screens that wait for a command: `await followCommand({ correlationId })` in place of `addPendingOperation`. */
export const useFollowCommand = () => {
  const dispatch = useDispatch();
  return useCallback(
    (command: PendingOperation) =>
      new Promise<CommandEnd>((resolve) => {
        dispatch(followCommandRequest({ ...command, onEnd: resolve }));
      }),
    [dispatch],
  );
};
