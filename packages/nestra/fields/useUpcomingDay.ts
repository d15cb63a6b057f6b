import { isDateBeforeToday } from '@vantor/core/utilities';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

/** The chosen day until it has passed, which it may at midnight, while the customer hesitates. */
export const useUpcomingDay = <Day extends string | Date>(chosen?: Day): Day | undefined => {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const midnight = new Date(now).setHours(24, 0, 0, 0);
    const timer = setTimeout(() => setNow(Date.now()), midnight - now);
    return () => clearTimeout(timer);
  }, [now]);
  // A sleeping phone's timers stand still.
  useEffect(() => {
    const subscription = AppState.addEventListener('change', () => setNow(Date.now()));
    return () => subscription.remove();
  }, []);
  return chosen && !isDateBeforeToday(chosen) ? chosen : undefined;
};
