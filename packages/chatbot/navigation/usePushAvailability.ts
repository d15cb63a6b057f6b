import { NativeModuleNotifications } from '@vantor/core/bridges';
import { describeFailure } from '@vantor/core/effects';
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { ChatbotActions } from '#state/chatbotSlice.ts';

const LONGEST_WAIT = 1000;
const CALL = 'Called ReactNativeBridgeNotifications.arePushNotificationsAvailableAsync';

/** Asks the host whether it can deliver push notifications. Answers whether the flow can go on: nobody waits long for it. */
export const usePushAvailability = (isToWait: boolean): boolean => {
  const dispatch = useDispatch();
  const [isDone, setIsDone] = useState(!isToWait);

  useEffect(() => {
    const goOn = () => setIsDone(true);
    const ask = async () => {
      try {
        const answer = await NativeModuleNotifications?.arePushNotificationsAvailableAsync();
        if (answer === undefined) return;
        console.log(`${CALL} successfully with response: `, answer);
        dispatch(ChatbotActions.togglePushNotificationsActive({ pushNotificationsActive: answer }));
      } catch (error) {
        console.log(`${CALL} with error: `, describeFailure(error));
      }
    };
    const timer = setTimeout(goOn, LONGEST_WAIT);
    void ask().then(goOn);
    return () => clearTimeout(timer);
  }, [dispatch]);

  return isDone;
};
