/*
 * Wraps a component so that animated values in its style and properties change on the UI thread
 * without a new render. On each render `separate` splits style and properties into fixed entries
 * and moving ones, and `useKept` holds on to the earlier moving record while it says the same. The
 * kept records go into the animated hooks, where `present` works out the current values from their
 * sources. Fixed entries reach the component in the ordinary way.
 */
import { isEqualWith } from 'es-toolkit';
import { type ComponentType, type ReactElement, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { createAnimatedComponent, type SharedValue, useAnimatedProps, useAnimatedStyle } from 'react-native-reanimated';
import type { NativeStyle } from '#styles/types.ts';
import { AnimatedValue } from './AnimatedValue.ts';
import { applyMappings, type Mapping } from './mapping.ts';
import type { AnimatableValue } from './types.ts';

/** Where a number or a text stands, an animated value may stand too. */
type Moving<V> = [Extract<V, AnimatableValue>] extends [never]
  ? V
  : V | AnimatedValue<AnimatableValue> | AnimatedValue | AnimatedValue<string>;
type AnimatedTransform = {
  [
    K in 'perspective' | 'rotate' | 'rotateX' | 'rotateY' | 'rotateZ' | 'scale' | 'scaleX' | 'scaleY' | 'translateX' | 'translateY'
  ]?: Moving<number | string>;
};
export type AnimatedStyle = { [K in Exclude<keyof NativeStyle, 'transform'>]?: Moving<NativeStyle[K]> } & {
  transform?: readonly AnimatedTransform[];
};
/**
 * `children`, `ref` and `testID` keep their own types and take no animated value.
 */
export type AnimatedProps<P> = {
  [K in keyof P as K extends 'style' ? never : K]: K extends 'children' | 'ref' | 'testID' ? P[K] : Moving<P[K]>;
} & {
  style?: StyleProp<AnimatedStyle>;
};

/** An entry that changes on the UI thread, as plain data that can go there. */
type MovingEntry = { key: string; source: SharedValue<AnimatableValue>; mappings: readonly Mapping[] };
/**
 * `transform` is there only when at least one of its steps moves, and then holds the fixed steps
 * as well, because their order counts.
 */
type MovingRecord = { entries: readonly MovingEntry[]; transform?: readonly (MovingEntry | Readonly<Record<string, unknown>>)[] };

const movingEntry = (key: string, { source, mappings }: Pick<AnimatedValue, 'source' | 'mappings'>): MovingEntry => ({
  key,
  source,
  mappings,
});

const movingTransform = (transform: unknown): MovingRecord['transform'] => {
  if (!Array.isArray(transform)) return undefined;
  const steps = transform.map((step: Readonly<Record<string, unknown>>) => {
    // Looks at the first key of a step, as a transform step is expected to have just one.
    const [[key, value] = ['', undefined]] = Object.entries(step);
    return value instanceof AnimatedValue ? movingEntry(key, value) : step;
  });
  // Without a moving step the answer is undefined, and `separate` leaves the transform among the
  // fixed entries.
  return steps.some((step, index) => step !== transform[index]) ? steps : undefined;
};

/** Takes the entries that move out of a record. */
const separate = (record: Readonly<Record<string, unknown>>): { fixed: Record<string, unknown>; moving: MovingRecord } => {
  const fixed: Record<string, unknown> = {};
  const entries: MovingEntry[] = [];
  const transform = movingTransform(record.transform);
  for (const [key, value] of Object.entries(record)) {
    if (value instanceof AnimatedValue) entries.push(movingEntry(key, value));
    else if (key !== 'transform' || !transform) fixed[key] = value;
  }
  return { fixed, moving: { entries, transform } };
};

/**
 * Shared values are compared by identity: two sources that happen to hold the same number are
 * still different. Undefined leaves other keys to the deep comparison.
 */
const sameSource = (a: unknown, b: unknown, key?: PropertyKey) => (key === 'source' ? a === b : undefined);

/** The earlier record as long as it says the same, so that nothing is set up anew on the UI thread. */
const useKept = (record: MovingRecord): MovingRecord => {
  // The state is a box that is changed in place, so replacing the record causes no further render.
  const [kept] = useState(() => ({ record }));
  if (!isEqualWith(kept.record, record, sameSource)) kept.record = record;
  return kept.record;
};

const isMoving = ({ entries, transform }: MovingRecord) => entries.length > 0 || transform !== undefined;

const present = ({ entries, transform }: MovingRecord): ViewStyle => {
  'worklet';
  const record: Record<string, unknown> = {};
  // Reading `source.value` inside the worklet is what ties the style to the source's changes.
  for (const { key, source, mappings } of entries) record[key] = applyMappings(source.value, mappings);
  if (transform) {
    record.transform = transform.map((step) => {
      const { key, source, mappings } = step as MovingEntry;
      // A step with a `source` is a moving entry; a plain one such as { scale: 2 } has none and
      // passes through as it is.
      return source ? { [key]: applyMappings(source.value, mappings) } : step;
    });
  }
  return record;
};

/** The component, which then takes animated values in its `style` and in its other properties. */
export const springAnimated = <P extends object>(Component: ComponentType<P>): ((props: AnimatedProps<P>) => ReactElement) => {
  const Animated = createAnimatedComponent(Component) as ComponentType<Record<string, unknown>>;
  const SpringAnimated = ({ style, ...props }: { style?: StyleProp<object> }) => {
    const { fixed, moving } = separate((StyleSheet.flatten(style) ?? {}) as Record<string, unknown>);
    const { fixed: fixedProps, moving: movingProps } = separate(props);
    const keptStyle = useKept(moving);
    const keptProps = useKept(movingProps);
    // The dependency is the kept record: a new object on each render would set the hook up again
    // each time.
    const animatedStyle = useAnimatedStyle(() => present(keptStyle), [keptStyle]);
    const animatedProps = useAnimatedProps(() => present(keptProps), [keptProps]);
    return (
      <Animated
        {...fixedProps}
        {...(isMoving(keptStyle) ? { style: [fixed, animatedStyle] } : style && { style: fixed })}
        {...(isMoving(keptProps) ? { animatedProps } : undefined)}
      />
    );
  };
  SpringAnimated.displayName = `Animated(${Component.displayName ?? Component.name})`;
  return SpringAnimated as (props: AnimatedProps<P>) => ReactElement;
};
export const createAnimated = springAnimated;
