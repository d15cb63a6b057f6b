import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

export const useIsScreenReaderOn = (): boolean => {
  const [isOn, setIsOn] = useState(false);
  useEffect(() => {
    void AccessibilityInfo.isScreenReaderEnabled().then(setIsOn);
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', setIsOn);
    return () => subscription.remove();
  }, []);
  return isOn;
};
