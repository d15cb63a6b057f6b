import { useWalkthroughAlternative, type WalkthroughStep } from '@vantor/core/widgets/walkthrough';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { ChatbotFirebaseActionEventsCreators as actions, ChatbotFirebaseScreenEventsCreators as screens } from '#analytics/index.ts';
import { ChatbotPaths } from '#navigation/ChatbotPaths.ts';
import { useChatbotNavigation } from '#navigation/useChatbotNavigation.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';

/** What each card explains; the first one greets. */
export type TourPieces = readonly Pick<WalkthroughStep, 'element' | 'boxRef' | 'placement'>[];

const cards = [
  { name: 'step0', show: screens.showWalkthrough1, close: actions.walkthrough1.clickClose },
  { name: 'step1', show: screens.showWalkthrough2, close: actions.walkthrough2.clickClose },
  { name: 'step2', show: screens.showWalkthrough3, close: actions.walkthrough3.clickClose },
  { name: 'step3', show: screens.showWalkthrough4, close: actions.walkthrough4.clickClose },
  { name: 'step4', show: screens.showWalkthrough5, close: actions.walkthrough5.clickClose },
  { name: 'step5', show: screens.showWalkthrough6, close: actions.walkthrough6.clickClose },
  { name: 'step6', show: screens.showWalkthrough7, close: actions.walkthrough7.clickClose },
] as const;
const LAST = cards.length - 1;
const DELAY = 500;
const TOP = 100;

/** Leads the customer through the chat, and back to it. Answers the step that is shown. */
export const useChatTour = (pieces: TourPieces): number => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { navigate } = useChatbotNavigation();
  const { showWalkthrough, hideWalkthrough, setCurrentStep } = useWalkthroughAlternative();
  const [step, setStep] = useState(0);
  /** For the cards, which are made once. */
  const latestStep = useRef(0);

  const goTo = (next: number) => {
    latestStep.current = next;
    void setCurrentStep(next);
    setStep(next);
  };
  const finish = () => {
    cards[latestStep.current]?.close();
    hideWalkthrough();
    navigate(ChatbotPaths.CHATBOT);
  };
  const createStep = ({ name }: (typeof cards)[number], index: number): WalkthroughStep => ({
    ...pieces[index],
    title: t(`chatbot.walkthrough.steps.${name}.title`),
    description: t(`chatbot.walkthrough.steps.${name}.description`),
    rightButton: {
      label: t(`chatbot.walkthrough.buttons.${index === 0 ? 'startButton' : 'nextButton'}`),
      onPress: index === LAST ? finish : () => goTo(index + 1),
    },
    coachMarkProps: {
      hideArrow: true,
      indexLabel: index === 0 ? undefined : `${index}/${LAST}`,
      styles: pieces[index]?.placement ? undefined : { top: TOP },
    },
  });

  useEffect(() => cards[step]?.show(), [step]);
  const start = useEffectEvent(() => showWalkthrough({ steps: cards.map(createStep), closeButton: { onPress: finish } }));
  useEffect(() => {
    dispatch(ChatbotActions.toggleShowWalkthrough({ showWalkthrough: false }));
    const timer = setTimeout(() => start(), DELAY);
    return () => clearTimeout(timer);
  }, [dispatch]);
  return step;
};
