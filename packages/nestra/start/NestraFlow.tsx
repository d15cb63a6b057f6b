import { Platform } from '@component-factory/base/platform';
import { type InputMode, ReactNativeBridgeInputMode } from '@vantor/core/bridges';
import type { FlowProps } from '@vantor/core/flow';
import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { NestraNavigation } from '#navigation/NestraNavigation.tsx';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { hasDashboard } from '#state/hasDashboard.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { NestraActions } from '#state/nestraSlice.ts';

const setInputMode = (mode: InputMode) => {
  ReactNativeBridgeInputMode.setInputModeAsync(mode).catch(() => undefined); // the keyboard may lie over a field then
};

/** While the flow is open, Android's keyboard moves the page up and doesn't make it smaller. */
const useKeyboardThatMovesPages = () =>
  useEffect(() => {
    if (!Platform.is('android')) return undefined;
    setInputMode('adjustPan');
    return () => setInputMode('adjustResize');
  }, []);

/** The savings vaults: open on the dashboard, or with what leads a customer to it. */
export const NestraFlow = ({ additionalProps }: Pick<FlowProps, 'additionalProps'>) => {
  const dispatch = useDispatch();
  const initialInformation = useSelector(({ appState }: NestraRootState) => appState.nestra.initialInformation);
  // An earlier visit's, until this one has its own.
  const [formerInformation] = useState(initialInformation);
  useKeyboardThatMovesPages();

  const start = useEffectEvent(() => {
    const { accountNumber, accountId, ...link } = additionalProps?.nestra ?? {};
    const vaultId = Number(link.vaultId);
    // It comes first: the answer selects what it names.
    if (accountNumber && vaultId) dispatch(NestraActions.setInitialContext({ accountNumber, vaultId }));
    dispatch(NestraActions.getInitOperationRequest({ accountId }));
  });
  useEffect(() => start(), []);

  if (!initialInformation || initialInformation === formerInformation) return null;
  const { NESTRA_DASHBOARD, NESTRA_ONBOARDING_NAVIGATION } = NestraPaths;
  return <NestraNavigation initialRouteName={hasDashboard(initialInformation) ? NESTRA_DASHBOARD : NESTRA_ONBOARDING_NAVIGATION} />;
};
