/*
 * Applies a launch to the store in a fixed order: customer check, language, bottom bar, then the
 * user and the launch's flags. It stops early and reports failure through onDone if the user or
 * the session id is missing; otherwise onDone runs after the last dispatch, so a flow mounted by
 * it finds the whole launch in the store.
 */
import { type CoreRootState, InterfaceActions, isSameCustomer, UserActions } from '@vantor/core/state';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';
import type { NativeLaunchProps } from '../launch.ts';
import { customerChanged } from '../store/customerChanged.ts';

type Launch = Pick<NativeLaunchProps, 'userInfo' | 'isPrivate' | 'AuthType' | 'isBottomBarHidden' | 'isNotificationSupported'>;

/** Writes the launch into the store, and says whether a flow can start on it. */
export const useSessionInfoGenerator = (launch: Launch, onDone: (hasFailed?: boolean) => void): void => {
  const { i18n } = useTranslation();
  const store = useStore<CoreRootState>();

  // An effect event sees the latest launch and onDone without their being dependencies of the
  // effect.
  const applyLaunch = useEffectEvent(() => {
    const { userInfo, isPrivate = false, AuthType, isBottomBarHidden, isNotificationSupported } = launch;
    if (!userInfo) {
      console.warn('No UserInfo provided');
      return onDone(true);
    }
    // Must run before updateUserInfo: afterwards the store would hold the new user, and the
    // comparison would find no change.
    if (!isSameCustomer(userInfo, store.getState().appState.user.userInfo)) store.dispatch(customerChanged());
    void i18n.changeLanguage(userInfo.language?.toLowerCase() || 'pt');
    store.dispatch(InterfaceActions.setBottomBarHiddenState(isBottomBarHidden));
    if (!userInfo.sessionId) {
      console.warn('No Session ID provided');
      return onDone(true);
    }
    store.dispatch(UserActions.updateUserInfo(userInfo));
    store.dispatch(UserActions.updatePrivacyMode(isPrivate));
    store.dispatch(UserActions.updateAvailableAuthTypes(AuthType));
    store.dispatch(UserActions.updateNotificationSupported(isNotificationSupported));
    return onDone();
  });
  // Compares by identity: a new userInfo object applies the launch again even with equal contents,
  // while a change of isPrivate alone does not.
  useEffect(() => applyLaunch(), [launch.userInfo]);
};
