import { debounce } from 'es-toolkit';
import { useEffect, useEffectEvent, useState } from 'react';
import { Dimensions } from 'react-native';
import { type ScreenDimensions, ScreenHelper } from './ScreenHelper.ts';

type Subscription = { callback: (dimensions: ScreenDimensions) => void; debounceTime?: number; enabled?: boolean };

const readScreen = (): ScreenDimensions => {
  const { width, height } = ScreenHelper.getDimensions();
  return { width, height };
};

/** Calls back with the new dimensions when the screen turns or is resized. */
export const useScreenDimensionsSubscription = ({ callback, debounceTime = 0, enabled = true }: Subscription): void => {
  const changed = useEffectEvent(() => callback(readScreen()));
  useEffect(() => {
    if (!enabled) return undefined;
    const report = debounce(() => changed(), debounceTime);
    const subscription = Dimensions.addEventListener('change', debounceTime > 0 ? report : () => changed());
    return () => {
      subscription.remove();
      report.cancel();
    };
  }, [debounceTime, enabled]);
};

/** The screen's size; a change is taken over once it has lasted for `delay` milliseconds. */
export const useScreenDimensions = (delay = 0, enabled = true): ScreenDimensions => {
  const [dimensions, setDimensions] = useState(readScreen);
  useScreenDimensionsSubscription({ callback: setDimensions, debounceTime: delay, enabled });
  return dimensions;
};
