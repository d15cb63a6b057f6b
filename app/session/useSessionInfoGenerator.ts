import { InterfaceActions, UserActions } from '@vantor/core/state';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import type { NativeLaunchProps } from '../launch.ts';

type Launch = Pick<NativeLaunchProps, 'userInfo' | 'isPrivate' | 'AuthType' | 'isBottomBarHidden' | 'isNotificationSupported'>;

/** Writes the launch into the store, and says whether a flow can start on it. */
export const useSessionInfoGenerator = (launch: Launch, onDone: (hasFailed?: boolean) => void): void => {
  const { i18n } = useTranslation();
  const dispatch = useDispatch();

  const applyLaunch = useEffectEvent(() => {
    const { userInfo, isPrivate = false, AuthType, isBottomBarHidden, isNotificationSupported } = launch;
    if (!userInfo) {
      console.warn('No UserInfo provided');
      return onDone(true);
    }
    void i18n.changeLanguage(userInfo.language?.toLowerCase() || 'pt');
    dispatch(InterfaceActions.setBottomBarHiddenState(isBottomBarHidden));
    if (!userInfo.sessionId) {
      console.warn('No Session ID provided');
      return onDone(true);
    }
    dispatch(UserActions.updateUserInfo(userInfo));
    dispatch(UserActions.updatePrivacyMode(isPrivate));
    dispatch(UserActions.updateAvailableAuthTypes(AuthType));
    dispatch(UserActions.updateNotificationSupported(isNotificationSupported));
    return onDone();
  });
  useEffect(() => applyLaunch(), [launch.userInfo]);
};
