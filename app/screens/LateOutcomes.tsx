import { Check } from '@component-factory/icons/aurelle';
import { type LateOutcome, lateOutcomes } from '@vantor/core/api';
import { CustomModal } from '@vantor/core/screen-kit/modal';
import { type CoreRootState, InterfaceActions, isSameCustomer } from '@vantor/core/state';
import { without } from 'es-toolkit';
import { type ReactNode, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';
import { isAboveAnother } from './useTurn.ts';

/** How long the flow waits for an outcome. */
const PATIENCE = 5000;

interface Known {
  outcome: LateOutcome;
  words: Awaited<LateOutcome['inWords']>;
}

const toKnown = async (outcome: LateOutcome): Promise<Known> => ({ outcome, words: await outcome.inWords });

/**
 * Tells how those changes of money ended whose screen had closed by then. The flow opens afterwards, on what is true then; an outcome that
 * takes long is told above it.
 */
export const LateOutcomes = ({ children }: { children: ReactNode }) => {
  const { t } = useTranslation();
  const store = useStore<CoreRootState>();
  const [outcomes, setOutcomes] = useState(() => {
    const { userInfo } = store.getState().appState.user;
    return isAboveAnother() ? [] : [...lateOutcomes].filter(({ customer }) => isSameCustomer(customer, userInfo));
  });
  const [known, setKnown] = useState<Known>();
  const [isOpen, setIsOpen] = useState(outcomes.length === 0);
  const isWaiting = !isOpen && !known;

  useEffect(() => void Promise.race(outcomes.map(toKnown)).then(setKnown), [outcomes]);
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
    if (!known) return;
    lateOutcomes.delete(known.outcome);
    const others = without(outcomes, known.outcome);
    setKnown(undefined);
    setOutcomes(others);
    if (others.length === 0) setIsOpen(true);
  };
  const { isDone, ...texts } = known?.words(t) ?? {};
  const primaryButton = { label: t('shared.genericError.button'), onPress: close };
  return (
    <>
      {isOpen && children}
      {known && (
        <CustomModal visible onCloseRequest={close} icon={isDone ? Check.Outline : undefined} {...texts} primaryButton={primaryButton} />
      )}
    </>
  );
};
