import { useEffect, useRef, useState } from 'react';
import type { AnimatedValue } from './AnimatedValue.ts';
import type { SpringValue } from './SpringValue.ts';
import { toBinary } from './toBinary.ts';
import { type Shown, type SpringAction, type SpringActionOptions, timed, useSpringAction } from './useSpringAction.ts';
import { useSpringValue } from './useSpringValue.ts';

export type SpringPopupOptions = Omit<SpringActionOptions, 'delay'> & {
  /** Changes of `visible` take effect at once. */
  immediate?: boolean;
  delay?: number;
  /** As `delay` when absent. */
  delayBackdrop?: number;
  hideDelay?: number;
};

export type SpringPopup = {
  value: SpringValue;
  valueBackdrop: SpringValue;
  visibilitySignal: boolean;
  /** Whether it was shown when it last came to rest. */
  onRestIsVisible: boolean;
  animate: (range: { from?: number; to?: number }) => AnimatedValue;
  start: SpringAction['start'];
  /** Hides it once it has come to rest shown. */
  close: () => void;
};

const DEFAULT_CONFIG = { tension: 200, friction: 26 };

/** A popup's value and its backdrop's, which move together. */
export const useSpringPopup = ({
  visible,
  immediate,
  delay,
  delayBackdrop,
  hideDelay,
  config = DEFAULT_CONFIG,
  onStart,
  onRest,
  ...action
}: SpringPopupOptions = {}): SpringPopup => {
  const [onRestIsVisible, setOnRestIsVisible] = useState(false);

  const startBackdrop = (target: Shown, atOnce: boolean) => {
    onStart?.(target, atOnce);
    void valueBackdrop.start({
      to: target,
      immediate: atOnce,
      config: action.configMode === 'timeBased' ? timed(config) : config,
      delay: target === 1 ? delayBackdrop || delay : undefined,
    });
  };
  const { source, signal, start } = useSpringAction({
    ...action,
    config,
    delay: (target) => (target === 1 ? delay : hideDelay),
    onStart: startBackdrop,
    onRest: (target) => {
      onRest?.(target);
      setOnRestIsVisible(target === 1);
    },
  });
  const valueBackdrop = useSpringValue(0);

  const shown = useRef<Shown>(0); // also what is wanted from the start is first mounted, then shown
  useEffect(() => {
    const target = toBinary(visible);
    if (shown.current === target) return;
    shown.current = target;
    void start(target, immediate);
  });

  return {
    value: source,
    valueBackdrop,
    visibilitySignal: signal,
    onRestIsVisible,
    animate: ({ from = 0, to = 1 }) => source.to([0, 1], [from, to], 'clamp'),
    start,
    close: () => {
      if (onRestIsVisible) void start(0);
    },
  };
};
