import { type BoxHandle, useHandler } from '@component-factory/base';
import { usePreventBack } from '@vantor/core/screen-kit';
import { useWalkthroughAlternative, type WalkthroughStep } from '@vantor/core/widgets/walkthrough';
import { type ReactElement, type RefObject, useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators as screens } from '#analytics/index.ts';

const {
  walkthroughTransaction: introduction,
  walkthroughTransaction1: categorization,
  walkthroughTransaction2: tags,
  walkthroughTransaction3: cycles,
  walkthroughTransaction4: exclude,
} = DmmFirebaseActionEventsCreators;

const cards = [
  { name: 'introduction', button: 'start', show: screens.walkthroughTransaction, forward: introduction.start, close: introduction.close },
  {
    name: 'categorization',
    button: 'next',
    show: screens.walkthroughTransaction1,
    back: categorization.previous,
    forward: categorization.next,
    close: categorization.close,
  },
  { name: 'tags', button: 'next', show: screens.walkthroughTransaction2, back: tags.previous, forward: tags.next, close: tags.close },
  {
    name: 'cycles',
    button: 'next',
    show: screens.walkthroughTransaction3,
    back: cycles.previous,
    forward: cycles.next,
    close: cycles.close,
  },
  {
    name: 'exclude',
    button: 'ok',
    show: screens.walkthroughTransaction4,
    back: exclude.previous,
    forward: exclude.ok,
    close: exclude.close,
  },
] as const;
export const LAST_STEP = cards.length - 1;

type Card = (typeof cards)[number];
/** What each card is about: the part of the page, and the copy that lies over it. */
export type TourPieces = Record<Exclude<Card['name'], 'introduction'>, { boxRef: RefObject<BoxHandle | null>; element?: ReactElement }>;

const GAP = 24;

/** Leads the customer through a transaction's page. Answers the step that is shown; the first one is the introduction. */
export const useTransactionTour = (pieces: TourPieces, onClose: () => void): number => {
  const { t } = useTranslation();
  const { showWalkthrough, hideWalkthrough, setCurrentStep } = useWalkthroughAlternative();
  const [current, setCurrent] = useState(0);

  const end = () => {
    hideWalkthrough();
    onClose();
  };
  // The cards are made once, and ask for the latest step.
  const close = useHandler(() => {
    cards[current]?.close();
    end();
  });
  const goTo = (step: number) => {
    setCurrent(step);
    void setCurrentStep(step);
  };
  const createStep = (card: Card, step: number): WalkthroughStep => {
    const piece = card.name === 'introduction' ? undefined : pieces[card.name];
    const goBack = () => {
      goTo(step - 1);
      if ('back' in card) card.back();
    };
    const goOn = () => {
      if (step < LAST_STEP) goTo(step + 1);
      card.forward();
      if (step === LAST_STEP) end();
    };
    return {
      title: t(`DMM.walkthroughTransactions.${card.name}.title`),
      description: t(`DMM.walkthroughTransactions.${card.name}.description`),
      boxRef: piece?.boxRef,
      element: piece?.element,
      placement: card.name === 'categorization' ? 'top-end' : undefined,
      defaultTopMargin: card.name === 'categorization' ? undefined : GAP,
      leftButton: step > 0 ? { label: t('DMM.walkthroughTransactions.previous'), onPress: goBack } : undefined,
      rightButton: { label: t(`DMM.walkthroughTransactions.${card.button}`), onPress: goOn },
      coachMarkProps: {
        hideArrow: true,
        indexLabel: step > 0 ? `${step} ${t('DMM.walkthroughTransactions.page')} ${LAST_STEP}` : undefined,
      },
    };
  };

  useEffect(() => cards[current]?.show(), [current]);
  const start = useEffectEvent(() =>
    showWalkthrough({ steps: cards.map(createStep), closeButton: { onPress: close }, overlayProps: { blur: true } }),
  );
  useEffect(() => start(), []);
  usePreventBack({ onBackAction: close });
  return current;
};
