import { useFocusEffect } from '@react-navigation/native';
import { ContainerWhiteGrow } from '@vantor/core/screen-kit';
import { useCallback } from 'react';
import { useSelector } from 'react-redux';
import { DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import { getAction } from '#state/base/selectors.ts';
import { useKeepAsking } from '#state/base/useKeepAsking.ts';
import { isBeingPrepared } from '../isBeingPrepared.ts';
import { useHiddenBottomBar } from '../leaving/useHiddenBottomBar.ts';
import { useReturnToDashboard } from '../leaving/useReturnToDashboard.ts';
import { AnimationDelay } from './AnimationDelay.tsx';

/** For customers who come back before their dashboard is ready. */
export const TransitionDelayPage = () => {
  const action = useSelector(getAction);
  const isNotified = action === GetDmmAction.SETUP_ONGOING_NOTIFICATION_PENDING;
  useHiddenBottomBar('TransitionDelay');
  useKeepAsking(isBeingPrepared(action));
  useReturnToDashboard(!isBeingPrepared(action));
  useFocusEffect(
    useCallback(() => {
      DmmFirebaseScreenEventsCreators.updateData();
      if (isNotified) DmmFirebaseScreenEventsCreators.setupUpdateWithNotification();
      else DmmFirebaseScreenEventsCreators.setupUpdateWithoutNotification();
    }, [isNotified]),
  );
  return (
    <ContainerWhiteGrow>
      <AnimationDelay isNotified={isNotified} />
    </ContainerWhiteGrow>
  );
};
