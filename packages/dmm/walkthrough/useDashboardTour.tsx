import { type BoxHandle, useHandler } from '@component-factory/base';
import { useFocusEffect } from '@react-navigation/native';
import { usePreventBack } from '@vantor/core/screen-kit';
import { useWalkthroughAlternative, type WalkthroughStep } from '@vantor/core/widgets/walkthrough';
import { type RefObject, useCallback, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { DMMActions } from '#state/actions.ts';
import { cards, LAST } from './cards.tsx';
import { Sample } from './Sample.tsx';

const { updateDmmFirstUsageAfterSetupCompleted, updateIsToShowWalkThrough } = DMMActions.base;
/** Until the page has come to rest. */
const DELAY = 1000;

/** Leads the customer over the page; the parts are those that its cards are about. Answers the card that is shown. */
export const useDashboardTour = (parts: readonly RefObject<BoxHandle | null>[]): number => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { goBack } = useDmmNavigation();
  const { showWalkthrough, hideWalkthrough, setCurrentStep } = useWalkthroughAlternative();
  const [current, setCurrent] = useState(0);

  const leave = () => {
    hideWalkthrough();
    setCurrent(0);
    goBack();
  };
  // The cards are made once, and ask for the latest one.
  const close = useHandler(() => {
    cards[current]?.close?.();
    dispatch(updateDmmFirstUsageAfterSetupCompleted(false));
    leave();
  });
  usePreventBack({
    onBackAction: () => {
      leave();
      dispatch(updateDmmFirstUsageAfterSetupCompleted(false));
      dispatch(updateIsToShowWalkThrough(false));
    },
  });

  const goTo = (index: number, report?: () => void) => () => {
    setCurrent(index);
    void setCurrentStep(index);
    report?.();
  };
  const createStep = ({ name, copy, previous, next, ...place }: (typeof cards)[number], index: number): WalkthroughStep => {
    const finish = () => {
      next?.();
      leave();
    };
    return {
      ...place,
      title: t(`DMM.walkthrough.${name}.title`),
      description: t(`DMM.walkthrough.${name}.description`),
      element: <Sample>{copy}</Sample>,
      boxRef: parts[index],
      leftButton: index > 0 ? { label: t('DMM.walkthrough.previous'), onPress: goTo(index - 1, previous) } : undefined,
      rightButton:
        index < LAST
          ? { label: t('DMM.walkthrough.next'), onPress: goTo(index + 1, next) }
          : { label: t('DMM.walkthrough.finish'), onPress: finish },
      coachMarkProps: {
        hideArrow: true,
        indexLabel: index < LAST ? `${index + 1} ${t('DMM.walkthrough.page')} ${cards.length}` : undefined,
      },
    };
  };
  const start = useHandler(() =>
    showWalkthrough({ steps: cards.map(createStep), closeButton: { onPress: close }, overlayProps: { blur: false } }),
  );

  useFocusEffect(
    useCallback(() => {
      DmmFirebaseScreenEventsCreators.walkthrough();
      const timer = setTimeout(start, DELAY);
      return () => clearTimeout(timer);
    }, [start]),
  );
  useEffect(() => cards[current]?.show?.(), [current]);
  return current;
};
