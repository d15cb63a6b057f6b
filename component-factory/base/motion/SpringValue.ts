/*
 * Runs a shared value on the UI thread and keeps the books about it on the script thread. `start`
 * ends the run before it, makes the new one current and launches it at once or after its delay;
 * the UI thread then reports back to `arrive`, which settles the promise. Messages between the
 * threads can come late, so callbacks compare their own run with `current` before they act. Each
 * way of ending a run goes through `end`.
 */
import { cancelAnimation, makeMutable, type SharedValue, startMapper, stopMapper } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { AnimatedValue } from './AnimatedValue.ts';
import { run } from './run.ts';
import type { AnimatableValue, RunEvents, RunOptions, RunResult, SpringConfig } from './types.ts';

type Target<T> = RunOptions<T> & { to?: T };
type Defaults<T> = RunEvents<T> & { config?: SpringConfig };
type Run<T> = { target: Target<T>; settle: (finished: boolean, reported: boolean) => void };

const isTarget = <T>(value: Target<T> | T): value is Target<T> => typeof value === 'object' && value !== null;

/** An animated value that can be sent to a target, and sent elsewhere on its way. */
export class SpringValue<T extends AnimatableValue = number> extends AnimatedValue<T> {
  /**
   * Set from `start` until the run ends, also while it is delayed or paused.
   */
  private current?: Run<T>;
  /**
   * The flag that the worklet reads on each frame, made at the first launch that animates;
   * `isHeld` is its copy for this thread.
   */
  private held?: SharedValue<boolean>;
  private isHeld = false;
  private timer?: ReturnType<typeof setTimeout>;
  private watcher?: number;
  /** The value while nothing runs, known without asking the UI thread. */
  private resting?: T;

  constructor(
    initial: T,
    private defaults: Defaults<T> = {},
  ) {
    super(makeMutable<AnimatableValue>(initial));
    this.resting = initial;
  }

  override get(): T {
    return this.resting ?? super.get();
  }

  setDefaults(defaults: Defaults<T>): void {
    this.defaults = defaults;
  }

  /** Settles when the run ends; `finished` is false when it was stopped or replaced. */
  start(target: Target<T>): Promise<RunResult<T>>;
  start(to: T, options?: RunOptions<T>): Promise<RunResult<T>>;
  start(first: Target<T> | T, options?: RunOptions<T>): Promise<RunResult<T>> {
    const target = isTarget(first) ? first : { ...options, to: first };
    // The replaced run's promise settles with `finished` false and without `onRest`. Its animation
    // isn't cancelled here, so that the next one can take over its speed.
    this.end(false, false);
    // A pause belongs to the run before; left on, it would keep the new one from moving.
    this.hold(false);
    return new Promise((resolve) => {
      const started: Run<T> = {
        target,
        settle: (finished, reported) => {
          const result = this.result(finished);
          if (reported) this.tell('onRest', target, result);
          resolve(result);
        },
      };
      this.current = started;
      if (target.delay) this.timer = setTimeout(() => this.launch(started), target.delay);
      else this.launch(started);
    });
  }

  pause(): void {
    if (!this.current || this.isHeld) return;
    this.hold(true);
    this.tell('onPause', this.current.target, this.result(false));
  }

  resume(): void {
    if (!this.current || !this.isHeld) return;
    this.hold(false);
    this.tell('onResume', this.current.target, this.result(false));
  }

  /** Stops where it stands. */
  stop(): void {
    this.halt(true);
  }

  /** Stops without a word to anyone. */
  dispose(): void {
    this.halt(false);
  }

  private halt(reported: boolean): void {
    if (!this.current) return;
    // `resting` stays empty after this, so `get` reads the place where the animation stopped from
    // the source.
    cancelAnimation(this.source);
    this.end(false, reported);
  }

  private launch(started: Run<T>): void {
    const { to, from, immediate, config = this.defaults.config ?? {}, onChange } = started.target;
    // Comes before `onStart`, so that its handlers already see the value the run starts from.
    if (from !== undefined) this.jump(from);
    this.tell('onStart', started.target, this.result(false));
    if (this.current !== started) return; // sent elsewhere by the handler
    if (immediate || to === undefined) {
      if (to !== undefined) this.jump(to);
      this.arrive(started);
      return;
    }
    if (onChange || this.defaults.onChange) this.watch(started);
    // From here the value changes on the UI thread, and `get` must ask there.
    this.resting = undefined;
    // Starts with `isHeld`, so that a pause during the delay holds the first frame too.
    this.held ??= makeMutable(this.isHeld);
    const arrive = () => this.arrive(started);
    this.source.set(
      run(to, config, this.held, (finished) => {
        'worklet';
        // The callback also comes with false when the animation is cancelled or replaced; those
        // cases are settled on this thread by `end`.
        if (finished) scheduleOnRN(arrive);
      }),
    );
  }

  private arrive(finished: Run<T>): void {
    // The message may arrive after another `start` or a `stop`; then it no longer counts.
    if (this.current !== finished) return;
    const { to } = finished.target;
    if (to !== undefined) {
      // Set before the handlers are told, so that reading `result.value` needs no wait.
      this.resting = to;
      this.tell('onChange', finished.target, this.result(true));
    }
    // An `onChange` handler may have started another run, which must not be ended here.
    if (this.current === finished) this.end(true, true);
  }

  private end(finished: boolean, reported: boolean): void {
    const ended = this.current;
    // Cleared before `settle`, so that an `onRest` handler can start a new run without this one
    // being settled twice.
    this.current = undefined;
    clearTimeout(this.timer);
    if (this.watcher !== undefined) stopMapper(this.watcher);
    this.watcher = undefined;
    ended?.settle(finished, reported);
  }

  private jump(value: T): void {
    this.source.set(value);
    this.resting = value;
  }

  private hold(held: boolean): void {
    if (this.isHeld === held) return;
    this.isHeld = held;
    this.held?.set(held);
  }

  private watch(started: Run<T>): void {
    const { source } = this;
    const report = (value: AnimatableValue) => {
      if (this.current === started) this.tell('onChange', started.target, { value: value as T, finished: false });
    };
    // The mapper runs when the source changes; `end` must stop it, or it would go on sending
    // messages after the run.
    this.watcher = startMapper(() => {
      'worklet';
      scheduleOnRN(report, source.value);
    }, [source]);
  }

  private tell(event: keyof RunEvents, target: Target<T>, result: RunResult<T>): void {
    target[event]?.(result);
    this.defaults[event]?.(result);
  }

  /** The value is read when asked for: during a run it costs a wait. */
  private result(finished: boolean): RunResult<T> {
    const read = () => this.get();
    return {
      get value() {
        return read();
      },
      finished,
    };
  }
}
