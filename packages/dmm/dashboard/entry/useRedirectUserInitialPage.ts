import { useFocusEffect, useIsFocused, useNavigation } from '@react-navigation/native';
import { createMultiAppHook } from '@vantor/core/screen-kit';
import { useCallback, useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { getAction, getIsCustomerToOnBoard, getIsDmmFirstUsageAfterSetup } from '#state/base/selectors.ts';
import { setupPage } from './setupPage.ts';
import { useOpenPart } from './useOpenPart.ts';

const SETUP = DMMPaths.DMM_SETUP_ON_BOARDING_NAVIGATION;
/** Milliseconds. */
const SETUP_DELAY = 1000;

/** The first brand welcomes new customers with stories. */
const useHasStories = createMultiAppHook({ tvq: () => true, qx: () => false });

/** Sends the customer on from the dashboard: to the setup as long as it isn't done, else to where the host wants them. */
export const useRedirectUserInitialPage = (): void => {
  const { navigate, canOpen } = useDmmNavigation();
  const navigation = useNavigation();
  const isInFront = useIsFocused();
  const action = useSelector(getAction);
  const isToOnBoard = useSelector(getIsCustomerToOnBoard);
  const isFirstUsage = useSelector(getIsDmmFirstUsageAfterSetup);
  const hasStories = useHasStories();
  const screen = setupPage(action, hasStories && isToOnBoard);

  const openSetup = useEffectEvent(() => {
    const isOpen = navigation.getState()?.routes.some(({ name }) => name === SETUP);
    if (screen && !isOpen && canOpen(SETUP)) navigate(SETUP, { screen });
  });
  useEffect(() => {
    const timer = setTimeout(openSetup, SETUP_DELAY);
    return () => clearTimeout(timer);
  }, [action, isInFront]);
  useOpenPart(screen === undefined);

  const isSeen = action === GetDmmAction.DASHBOARD && !isFirstUsage; // else the walkthrough opens over it at once
  useFocusEffect(
    useCallback(() => {
      if (isSeen) DmmFirebaseScreenEventsCreators.generalView();
    }, [isSeen]),
  );
};
