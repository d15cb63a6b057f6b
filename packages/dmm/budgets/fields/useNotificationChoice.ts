import { ReactNativeBridgeNotifications } from '@vantor/core/bridges';
import { useState } from 'react';

/** Whether the customer wants to be told when the budget nears its limit. Every change is reported. */
export const useNotificationChoice = (report: (choice: 'on' | 'off') => void) => {
  const [onNotification, choose] = useState(false);
  const setOnNotification = (isOn: boolean) => {
    report(isOn ? 'on' : 'off');
    choose(isOn);
  };
  /** Has the host turn notifications on for a customer who wants them. */
  const applyChoice = () => {
    if (onNotification) ReactNativeBridgeNotifications.setPushNotificationsStatusAsync(true).catch(() => undefined);
  };
  return { notification: { onNotification, setOnNotification }, applyChoice };
};
