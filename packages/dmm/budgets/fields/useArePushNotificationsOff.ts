import { NativeModuleNotifications } from '@vantor/core/bridges';
import { useEffect, useState } from 'react';

/** The phone delivers no notifications, or can't say that it does. */
export const useArePushNotificationsOff = (): boolean => {
  const [isOff, setIsOff] = useState(false);
  useEffect(() => {
    const ask = async () => setIsOff((await NativeModuleNotifications?.arePushNotificationsAvailableAsync()) !== true);
    ask().catch(() => setIsOff(true));
  }, []);
  return isOff;
};
