import { configureStore, Tuple } from '@reduxjs/toolkit';
import { interfaceInitialState, userInitialState } from '@vantor/core/state';
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Provider } from 'react-redux';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getInitialStateMock } from './sample/getInitialStateMock.ts';

const createSampleStore = (language: string) => {
  const sample: DmmRootState = {
    // The sample has nothing to hide.
    appState: { dmm: getInitialStateMock(language), interface: interfaceInitialState, user: { ...userInitialState, privacyMode: false } },
  };
  return configureStore({ reducer: () => sample, middleware: () => new Tuple(), devTools: false });
};

/** Shows its children to the customer as they look for a sample customer, whatever they dispatch. */
export const WalkthroughMockStoreProvider = ({ children }: { children?: ReactNode }) => {
  const { language } = useTranslation().i18n;
  const [store] = useState(() => createSampleStore(language));
  return <Provider store={store}>{children}</Provider>;
};
