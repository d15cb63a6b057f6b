import { type AnimatableValue, AnimatedValue } from '@component-factory/base';
import { useEffect, useMemo } from 'react';
import { cancelAnimation, Easing, makeMutable, withDelay, withRepeat, withTiming } from 'react-native-reanimated';

export type CycleTiming = {
  /** Milliseconds of one round. */
  duration?: number;
  /** Before every round. */
  iterationDelay?: number;
  /** -1 for ever, too. */
  iterationCount?: number | 'infinite';
};

class Clock {
  private readonly source = makeMutable<AnimatableValue>(0);
  private users = 0;
  readonly progress = new AnimatedValue(this.source);

  constructor(
    private readonly duration: number,
    private readonly delay: number,
    private readonly rounds: number,
  ) {}

  /** Runs until everybody who joined has left. */
  join(): () => void {
    if (this.users++ === 0) {
      const round = withTiming(1, { duration: this.duration, easing: Easing.linear });
      this.source.set(withRepeat(withDelay(this.delay, round), this.rounds));
    }
    return () => {
      if (--this.users > 0) return;
      cancelAnimation(this.source);
      if (this.rounds < 0) this.source.set(0); // for those who come later
    };
  }
}

/** Endless cycles of equal timing move in step, by one value. */
const endless = new Map<string, Clock>();

const endlessClock = (duration: number, delay: number): Clock => {
  const timing = `${duration} ${delay}`;
  const clock = endless.get(timing) ?? new Clock(duration, delay, -1);
  endless.set(timing, clock);
  return clock;
};

/** Goes evenly from 0 to 1, round after round. A finite cycle begins anew when `content` changes. */
export const useCycle = ({ duration = 300, iterationDelay = 0, iterationCount = -1 }: CycleTiming, content: string): AnimatedValue => {
  const rounds = typeof iterationCount === 'number' && iterationCount > 0 ? iterationCount : undefined;
  const key = rounds && content;
  const clock = useMemo(
    () => (rounds ? new Clock(duration, iterationDelay, rounds) : endlessClock(duration, iterationDelay)),
    // oxlint-disable-next-line react/exhaustive-deps -- a new clock for new content
    [key, rounds, duration, iterationDelay],
  );
  useEffect(() => clock.join(), [clock]);
  return clock.progress;
};
