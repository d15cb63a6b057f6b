/*
 * Turns input and output ranges into plain data and applies a chain of such mappings to a value.
 * Mappings are built on the script thread, while `applyMappings` is a worklet that works on either
 * thread. Each mapping gets the result of the one before it, so their order matters.
 */
import { interpolateColor, isColor, isWorkletFunction } from 'react-native-reanimated';
import type { AnimatableValue } from './types.ts';

type Ranges = { input: readonly number[]; clamp: boolean };
/** How an animated value follows from another; plain data or a worklet, so that it can cross to the UI thread. */
export type Mapping =
  | (Ranges & { kind: 'number'; output: readonly number[]; unit: string })
  | (Ranges & { kind: 'color'; output: readonly string[] })
  | ((value: never) => AnimatableValue);

const UNIT = /^-?[\d.]+/;

export const rangeMapping = (input: readonly number[], output: readonly AnimatableValue[], clamp: boolean): Mapping => {
  const texts = output.map(String);
  // The first output alone decides whether the range is one of colours.
  if (typeof output[0] === 'string' && isColor(output[0])) return { kind: 'color', input, output: texts, clamp };
  // The first unit found serves the whole range: 0 and '50%' give '%'.
  const unit = texts.map((text) => text.replace(UNIT, '')).find(Boolean) ?? ''; // 0 needs none
  return { kind: 'number', input, output: texts.map(Number.parseFloat), unit, clamp };
};

export const workletMapping = <T, U extends AnimatableValue>(map: (value: T) => U): Mapping => {
  // Caught while developing, where the mistake is made, rather than later on the UI thread.
  if (__DEV__ && !isWorkletFunction(map)) throw new Error("The function given to `to` runs on the UI thread and must begin with 'worklet'");
  return map;
};

const interpolate = (value: number, input: readonly number[], output: readonly number[], clamp: boolean): number => {
  'worklet';
  let end = 1;
  // Stops at the last segment, so values outside the range follow the nearest one: 2 on [0, 1] to
  // [10, 15] has a share of 2 and gives 20, or 15 when clamped.
  while (end < input.length - 1 && value > (input[end] ?? 0)) end++;
  const [from = 0, to = 1, low = 0, high = 0] = [input[end - 1], input[end], output[end - 1], output[end]];
  const share = (value - from) / (to - from);
  return low + (high - low) * (clamp ? Math.min(1, Math.max(0, share)) : share);
};

export const applyMappings = (value: AnimatableValue, mappings: readonly Mapping[]): AnimatableValue => {
  'worklet';
  let result = value;
  for (const mapping of mappings) {
    if (typeof mapping === 'function') result = mapping(result as never);
    else if (mapping.kind === 'color') result = interpolateColor(Number(result), mapping.input, mapping.output);
    else {
      const number = interpolate(Number(result), mapping.input, mapping.output, mapping.clamp);
      result = mapping.unit === '' ? number : `${number}${mapping.unit}`;
    }
  }
  return result;
};
