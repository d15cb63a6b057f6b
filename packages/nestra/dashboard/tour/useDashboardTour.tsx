import type { BoxHandle } from '@component-factory/base';
import { usePreventBack } from '@vantor/core/screen-kit';
import { useWalkthroughAlternative, type WalkthroughStep } from '@vantor/core/widgets/walkthrough';
import { type ReactElement, type RefObject, useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { EventLabelWalkthroughType, NestraFirebaseActionEventsCreators, NestraFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { selectCustomerName } from '#state/selectors.ts';

/** What the tour explains, in its order. */
export const STOPS = ['emergencyFund', 'createVault', 'moneyBox', 'settings'] as const;
type Stop = (typeof STOPS)[number];
export type TourPieces = Record<Stop, { element: ReactElement; boxRef: RefObject<BoxHandle | null> }>;

/** Until the page has come to rest. */
const DELAY = 1000;
const { PREVIOUS, NEXT, OK } = EventLabelWalkthroughType;
const { walkthrough, walkthrough1, walkthrough2, walkthrough3, walkthrough4 } = NestraFirebaseActionEventsCreators;
const screens = NestraFirebaseScreenEventsCreators;
const showStop = [screens.walkthrough1, screens.walkthrough2, screens.walkthrough3, screens.walkthrough4];
const leaveStop = {
  emergencyFund: () => walkthrough1.nextEmergencyFund(),
  createVault: walkthrough2.nextCreate,
  moneyBox: walkthrough3.nextMoneyBox,
  settings: walkthrough4.ok,
};

/** Leads the customer through the dashboard, from a greeting on, and back to it. */
export const useDashboardTour = (pieces: TourPieces): void => {
  const { t } = useTranslation();
  const { goBack } = useNestraNavigation();
  const name = useSelector(selectCustomerName);
  const { showWalkthrough, hideWalkthrough, setCurrentStep } = useWalkthroughAlternative();

  const close = () => {
    hideWalkthrough();
    goBack();
  };
  /** The greeting comes before the first stop. */
  const goTo = (stop: number, report: () => void) => () => {
    void setCurrentStep(stop + 1);
    report();
    showStop[stop]?.();
  };
  const greeting: WalkthroughStep = {
    title: `${t('nestra.walkthrough.hello.title')}${name && ` ${name},`}`,
    description: t('nestra.walkthrough.hello.description'),
    rightButton: { label: t('nestra.walkthrough.start'), onPress: goTo(0, walkthrough.knowNestra) },
    coachMarkProps: { hideArrow: true },
  };
  const createStep = (stop: Stop, index: number): WalkthroughStep => {
    const { element, boxRef } = pieces[stop];
    const leave = leaveStop[stop];
    const end = () => {
      leave(OK);
      close();
    };
    return {
      title: t(`nestra.walkthrough.${stop}.title`),
      description: t(`nestra.walkthrough.${stop}.description`),
      element,
      boxRef,
      placement: stop === 'createVault' ? undefined : 'top-start',
      leftButton: index > 0 ? { label: t('nestra.walkthrough.previous'), onPress: goTo(index - 1, () => leave(PREVIOUS)) } : undefined,
      rightButton:
        index < STOPS.length - 1
          ? { label: t('nestra.walkthrough.next'), onPress: goTo(index + 1, () => leave(NEXT)) }
          : { label: t('nestra.walkthrough.ok'), onPress: end },
      coachMarkProps: { hideArrow: true, indexLabel: `${index + 1}/${STOPS.length}` },
    };
  };
  const start = useEffectEvent(() =>
    showWalkthrough({ steps: [greeting, ...STOPS.map(createStep)], closeButton: { onPress: close }, overlayProps: { blur: true } }),
  );
  useEffect(() => {
    const timer = setTimeout(() => start(), DELAY);
    return () => clearTimeout(timer);
  }, []);
  usePreventBack({ onBackAction: close });
};
