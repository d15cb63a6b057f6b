import type LottieView from 'lottie-react-native';
import { useEffect, useRef } from 'react';

const START_DELAY = 100;

/** Starts the animation that holds `animRef` once the screen has settled. */
export const useAnimation = () => {
  const animRef = useRef<LottieView>(null);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const idle = requestIdleCallback(() => {
      timer = setTimeout(() => animRef.current?.play(), START_DELAY);
    });
    return () => {
      cancelIdleCallback(idle);
      clearTimeout(timer);
    };
  }, []);
  return { animRef };
};
