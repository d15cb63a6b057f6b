/*
 * Gates a flow's children behind the launch: useSessionInfoGenerator writes the launch props to
 * the store and calls back, and the callback moves the state to ready or offline. On failure, a
 * flow with an ErrorModal is mounted all the same and a fatal error is posted, while any other
 * gives way to an offline modal.
 */
import { ErrorHub, ErrorTopic } from '@vantor/core/errors';
import { Logger } from '@vantor/core/logging';
import { OfflineModal as GeneralOfflineModal } from '@vantor/core/screen-kit/failures';
import { type ReactNode, useState } from 'react';
import { findWholeFlow } from '../flows/findWholeFlow.ts';
import type { NativeLaunchProps } from '../launch.ts';
import { useSessionInfoGenerator } from './useSessionInfoGenerator.ts';

const CONTEXT = 'AppNativeSession';
const FAILED = 'Error occurred in useSessionInfoGenerator';

/** Holds the flow back until the launch is in the store. */
export const AppNativeSession = ({ children, ...launch }: NativeLaunchProps & { children: ReactNode }) => {
  const { ErrorModal, OfflineModal = GeneralOfflineModal } = findWholeFlow(launch.flow) ?? {};
  const [state, setState] = useState<'loading' | 'ready' | 'offline'>('loading');

  useSessionInfoGenerator(launch, (hasFailed = false) => {
    if (!hasFailed) {
      Logger.shipWaiting();
      // Offline outlasts a later success: a launch without a session followed by a complete one
      // leaves the modal open and the children unmounted.
      return setState((before) => (before === 'offline' ? before : 'ready'));
    }
    if (ErrorModal) {
      setState('ready');
      return ErrorHub.postError(ErrorTopic.FATAL, { name: CONTEXT, message: FAILED });
    }
    setState('offline');
    return Logger.logError(CONTEXT, FAILED);
  });

  return (
    <>
      {state === 'ready' && children}
      <OfflineModal visible={state === 'offline'} />
    </>
  );
};
