import type { SharedValue } from 'react-native-reanimated';
import { applyMappings, type Mapping, rangeMapping, workletMapping } from './mapping.ts';
import type { AnimatableValue } from './types.ts';

/** `0` is a number, not the literal 0. */
export type Widen<T extends AnimatableValue> = T extends number ? number : string;

/** What stands in an animated component's style: a value on the UI thread, and how the style follows from it. */
export class AnimatedValue<T extends AnimatableValue = number> {
  constructor(
    readonly source: SharedValue<AnimatableValue>,
    readonly mappings: readonly Mapping[] = [],
  ) {}

  /** The value now. During a run it may wait for the UI thread: for events, not for drawing. */
  get(): T {
    return applyMappings(this.source.get(), this.mappings) as T;
  }

  to<U extends AnimatableValue>(input: readonly number[], output: readonly U[], clamp?: 'clamp'): AnimatedValue<Widen<U>>;
  to<U extends AnimatableValue>(worklet: (value: T) => U): AnimatedValue<Widen<U>>;
  to(input: readonly number[] | ((value: T) => AnimatableValue), output: readonly AnimatableValue[] = [], clamp?: 'clamp') {
    const mapping = typeof input === 'function' ? workletMapping(input) : rangeMapping(input, output, clamp === 'clamp');
    return new AnimatedValue<never>(this.source, [...this.mappings, mapping]);
  }
}
