export type AnimatableValue = number | string;

/** A spring, or a timed run when it has a `duration` in milliseconds. */
export type SpringConfig = {
  tension?: number;
  friction?: number;
  mass?: number;
  /** The speed that the run starts with, in units per millisecond; else it keeps the speed of the run before it. */
  velocity?: number;
  /** Ends a spring where it first meets its target. */
  clamp?: boolean;
  duration?: number;
  /** A worklet; see `easings`. */
  easing?: (progress: number) => number;
  /** Runs although the customer wants less motion: for fades, and for what tells the time. */
  essential?: boolean;
};

export type RunResult<T = number> = { value: T; finished: boolean };
type RunHandler<T> = (result: RunResult<T>) => void;

export type RunEvents<T = number> = {
  onStart?: RunHandler<T>;
  onPause?: RunHandler<T>;
  onResume?: RunHandler<T>;
  /** Told of each frame: costs a call to the script thread every time. */
  onChange?: RunHandler<T>;
  /** The run has reached its target or was stopped; a run that another one replaces never rests. */
  onRest?: RunHandler<T>;
};

export type RunOptions<T = number> = RunEvents<T> & { from?: T; config?: SpringConfig; immediate?: boolean; delay?: number };
