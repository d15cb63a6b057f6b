import { useEffect, useRef, useState } from 'react';
import { Logger } from '#theme/access/Logger.ts';
import { useHandler } from '#tools/useHandler.ts';
import { easings } from './easings/index.ts';
import type { SpringValue } from './SpringValue.ts';
import { toBinary } from './toBinary.ts';
import type { RunResult, SpringConfig } from './types.ts';
import { useSpringValue } from './useSpringValue.ts';

/** 1 for shown, 0 for hidden. */
export type Shown = 0 | 1;

export type SpringActionOptions = {
  /** How it stands at first; moves are asked for with `start`. */
  visible?: boolean;
  config?: SpringConfig;
  /** A move then takes a fixed time, wherever it starts. */
  configMode?: 'timeBased';
  delay?: number | ((target: Shown) => number | undefined);
  /** Awaited before the move. What is shown is mounted by then and can be measured. */
  onBeforeStart?: (target: Shown) => unknown;
  /** The move has been decided on; its delay begins. */
  onStart?: (target: Shown, immediate: boolean) => void;
  /** The value begins to change. */
  onChange?: (target: Shown) => void;
  onRest?: (target: Shown) => void;
};

export type SpringAction = {
  /** From 0, hidden, to 1, shown. */
  source: SpringValue;
  /** On while there is something to draw: from the start of a show to the end of a hide. */
  signal: boolean;
  start: (target: Shown, immediate?: boolean) => Promise<RunResult>;
};

export const timed = ({ duration = 250, easing = easings.easeOutQuad, essential }: SpringConfig = {}): SpringConfig => ({
  duration,
  easing,
  essential,
});

/** Resolves once the layers that the signal stands for are mounted. */
const useMounting = (signal: boolean) => {
  const mounted = useRef(signal);
  const waiting = useRef<(() => void)[]>([]);
  useEffect(() => {
    mounted.current = signal;
    const release = () => waiting.current.splice(0).forEach((resolve) => resolve());
    if (signal) release();
    return release;
  }, [signal]);
  return () => (mounted.current ? undefined : new Promise<void>((resolve) => waiting.current.push(resolve)));
};

/** Shows and hides something that has to stay mounted until it has gone. */
export const useSpringAction = (options: SpringActionOptions = {}): SpringAction => {
  const [signal, setSignal] = useState(options.visible === true);
  const source = useSpringValue(toBinary(options.visible));
  const mounting = useMounting(signal);
  const lastMove = useRef(0);
  useEffect(
    () => () => {
      lastMove.current++;
    },
    [],
  );

  const start = useHandler(async (target: Shown, immediate?: boolean): Promise<RunResult> => {
    const { config, configMode, delay, onBeforeStart, onStart, onChange, onRest } = options;
    const move = ++lastMove.current;
    if (target === 1) {
      setSignal(true);
      await mounting();
    }
    try {
      if (onBeforeStart) await onBeforeStart(target);
    } catch (error) {
      Logger.log('A step before an animation failed', error);
    }
    if (move !== lastMove.current) return { value: source.get(), finished: false };
    onStart?.(target, immediate === true);
    const result = await source.start({
      to: target,
      immediate,
      config: configMode === 'timeBased' ? timed(config) : config,
      delay: typeof delay === 'function' ? delay(target) : delay,
      onStart: () => onChange?.(target),
    });
    if (result.finished && move === lastMove.current) {
      if (target === 0) setSignal(false);
      onRest?.(target);
    }
    return result;
  });
  return { source, signal, start };
};
