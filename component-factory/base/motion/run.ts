import { type AnimationObject, defineAnimation, type SharedValue } from 'react-native-reanimated';
import type { AnimatableValue, SpringConfig } from './types.ts';

/** Numbers only: the library takes colours and texts with a unit apart, and runs each of their numbers. */
type RunState = AnimationObject<number> & {
  current: number;
  toValue: number;
  start: number;
  time: number;
  elapsed: number;
  /** In units per millisecond. */
  velocity: number;
  /** How near to the target counts as there. */
  precision: number;
};

const LONGEST_FRAME = 64;

const advanceTimed = (state: RunState, step: number, duration: number, easing?: (progress: number) => number): boolean => {
  'worklet';
  const progress = duration > 0 ? Math.min(1, state.elapsed / duration) : 1;
  const before = state.current;
  state.current = state.start + (state.toValue - state.start) * (easing ? easing(progress) : progress);
  if (step > 0) state.velocity = (state.current - before) / step;
  return progress === 1;
};

const advanceSpring = (state: RunState, step: number, { tension = 170, friction = 26, mass = 1, clamp }: SpringConfig): boolean => {
  'worklet';
  for (let millisecond = 0; millisecond < step; millisecond++) {
    const force = -tension * 1e-6 * (state.current - state.toValue) - friction * 1e-3 * state.velocity;
    state.velocity += force / mass;
    state.current += state.velocity;
  }
  const passed = state.start < state.toValue ? state.current > state.toValue : state.current < state.toValue;
  const slow = Math.abs(state.velocity) <= state.precision / 10;
  return (clamp === true && passed) || (slow && Math.abs(state.toValue - state.current) <= state.precision);
};

/** A run towards a target. It takes over the speed of the run that it replaces, and stands still while `held` is on. */
export const run = <T extends AnimatableValue>(
  target: T,
  config: SpringConfig,
  held: SharedValue<boolean>,
  ended: (finished?: boolean) => void,
): T => {
  'worklet';
  const create = () => {
    'worklet';
    return {
      // Not the target itself: the library would skip a run whose target equals the value that is just being passed.
      current: typeof target === 'number' ? Number.NaN : target,
      toValue: target,
      callback: ended,
      reduceMotion: config.essential ? false : undefined,
      onStart(state: RunState, value: number, now: number, previous?: Partial<RunState> | null) {
        state.current = value;
        state.start = value;
        state.time = now;
        state.elapsed = 0;
        state.velocity = config.velocity ?? previous?.velocity ?? 0;
        state.precision = Math.min(0.5, Math.abs(state.toValue - value) * 0.001) || 0.005;
      },
      onFrame(state: RunState, now: number) {
        const step = Math.min(LONGEST_FRAME, Math.max(0, now - state.time));
        state.time = now;
        if (held.value) return false;
        state.elapsed += step;
        const arrived =
          config.duration === undefined ? advanceSpring(state, step, config) : advanceTimed(state, step, config.duration, config.easing);
        if (!arrived) return false;
        state.current = state.toValue;
        state.velocity = 0;
        return true;
      },
    };
  };
  // The library types an animation as the value that it runs to.
  return defineAnimation(target as never, create) as unknown as T;
};
