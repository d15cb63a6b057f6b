import { useEffect, useEffectEvent, useState } from 'react';
import { DmmFirebaseScreenEventsCreators as screens } from '#analytics/index.ts';
import { goToAccounts } from '../leaving/goToAccounts.ts';
import { TransitionStage } from './SetupTransitionStep.ts';

const { STARTED, GOING_ON, TAKING_LONG, NOTIFIED, LEFT } = TransitionStage;

/** Milliseconds. */
const TRANSITION_INTERVAL = 5000;
/** In which the customer reads that a notification will come. */
const MINIMUM_TIME = 3000;

interface Course {
  tell?: () => void;
  /** What comes by itself. */
  next?: TransitionStage;
  after?: number;
}

const courses: Record<TransitionStage, Course> = {
  [STARTED]: { tell: screens.updateData, next: GOING_ON, after: TRANSITION_INTERVAL },
  [GOING_ON]: { tell: screens.setupUpdateSpendings5s, next: TAKING_LONG, after: TRANSITION_INTERVAL },
  [TAKING_LONG]: { tell: screens.setupNotificationFinish },
  [NOTIFIED]: { tell: screens.setupUpdateSpendingsAlmost, next: LEFT, after: MINIMUM_TIME },
  [LEFT]: {},
};

/** The stages in their time, unless the customer enters another one. */
export const useTransitionStage = () => {
  const [stage, setStage] = useState<TransitionStage>(STARTED);
  const enter = (next: TransitionStage) => {
    setStage(next);
    if (next === LEFT) goToAccounts();
  };
  const goOn = useEffectEvent(enter);
  useEffect(() => {
    const { tell, next, after } = courses[stage];
    tell?.();
    if (next === undefined) return undefined;
    const timer = setTimeout(() => goOn(next), after);
    return () => clearTimeout(timer);
  }, [stage]);
  return { stage, enter };
};
