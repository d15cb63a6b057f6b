import { Check } from '@component-factory/icons/aurelle';
import { type LateOutcome, lateOutcomes } from '@vantor/core/api';
import { CustomModal } from '@vantor/core/screen-kit/modal';
import { type CoreRootState, InterfaceActions, isSameCustomer } from '@vantor/core/state';
import { type ReactNode, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';
import { isAboveAnother } from './useTurn.ts';

type Words = Awaited<LateOutcome['inWords']>;

/** Tells how those changes of money ended whose screen had closed by then. The flow opens afterwards, on what is true then. */
export const LateOutcomes = ({ children }: { children: ReactNode }) => {
  const { t } = useTranslation();
  const store = useStore<CoreRootState>();
  const [[next, ...later], setOutcomes] = useState(() => {
    const { userInfo } = store.getState().appState.user;
    return isAboveAnother() ? [] : [...lateOutcomes].filter(({ customer }) => isSameCustomer(customer, userInfo));
  });
  const [words, setWords] = useState<Words>();

  useEffect(() => {
    if (!next) return;
    store.dispatch(InterfaceActions.showLoading());
    void next.inWords.then((known) => {
      store.dispatch(InterfaceActions.hideLoading());
      setWords(() => known);
    });
  }, [store, next]);

  if (!next) return children;
  const close = () => {
    lateOutcomes.delete(next);
    setWords(undefined);
    setOutcomes(later);
  };
  const primaryButton = { label: t('shared.genericError.button'), onPress: close };
  if (!words) return null;
  const { isDone, ...texts } = words(t);
  return <CustomModal visible icon={isDone ? Check.Outline : undefined} {...texts} primaryButton={primaryButton} />;
};
