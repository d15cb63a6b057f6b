import { Check } from '@component-factory/icons/aurelle';
import { type LateOutcome, lateOutcomes } from '@vantor/core/api';
import { CustomModal } from '@vantor/core/screen-kit/modal';
import { type CoreRootState, InterfaceActions, isSameCustomer } from '@vantor/core/state';
import { type ReactNode, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';
import { isAboveAnother } from './useTurn.ts';

/** How long the flow waits for an outcome. */
const PATIENCE = 5000;

type Words = Awaited<LateOutcome['inWords']>;

/**
 * Tells how those changes of money ended whose screen had closed by then. The flow opens afterwards, on what is true then; an outcome that
 * takes long is told above it.
 */
export const LateOutcomes = ({ children }: { children: ReactNode }) => {
  const { t } = useTranslation();
  const store = useStore<CoreRootState>();
  const [[next, ...later], setOutcomes] = useState(() => {
    const { userInfo } = store.getState().appState.user;
    return isAboveAnother() ? [] : [...lateOutcomes].filter(({ customer }) => isSameCustomer(customer, userInfo));
  });
  const [words, setWords] = useState<Words>();
  const [isOpen, setIsOpen] = useState(!next);
  const isWaiting = !isOpen && !words;

  useEffect(() => void next?.inWords.then((known) => setWords(() => known)), [next]);
  useEffect(() => {
    if (!isWaiting) return undefined;
    store.dispatch(InterfaceActions.showLoading());
    const patience = setTimeout(() => setIsOpen(true), PATIENCE);
    return () => {
      clearTimeout(patience);
      store.dispatch(InterfaceActions.hideLoading());
    };
  }, [store, isWaiting]);

  const close = () => {
    if (next) lateOutcomes.delete(next);
    setWords(undefined);
    setOutcomes(later);
    if (later.length === 0) setIsOpen(true);
  };
  const { isDone, ...texts } = words?.(t) ?? {};
  const primaryButton = { label: t('shared.genericError.button'), onPress: close };
  return (
    <>
      {isOpen && children}
      {words && (
        <CustomModal visible onCloseRequest={close} icon={isDone ? Check.Outline : undefined} {...texts} primaryButton={primaryButton} />
      )}
    </>
  );
};
