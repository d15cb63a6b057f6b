import { useSpringValue } from '@component-factory/base';
import { useEffect, useEffectEvent } from 'react';
import type { StartOptions } from './types.ts';

const CONFIG = { tension: 220, friction: 32, essential: true };

/** The opacity of something that appears once it is ready. */
export const useFadeIn = (isReady: boolean, { animateStartup = true, loadingTime }: StartOptions) => {
  const opacity = useSpringValue(animateStartup ? 0 : 1);
  const appear = useEffectEvent(() => void opacity.start({ to: 1, delay: loadingTime, config: CONFIG }));
  useEffect(() => {
    if (isReady) appear();
  }, [isReady]);
  return opacity;
};
