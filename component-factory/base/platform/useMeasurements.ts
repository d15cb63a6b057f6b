import { isEqual, noop } from 'es-toolkit';
import { type ComponentRef, type RefObject, useEffect, useMemo, useState } from 'react';
import type { View } from 'react-native';
import { Subject } from 'rxjs';
import { useHandler } from '#tools/useHandler.ts';
import { type LayoutListener, type LayoutRecord, onLayoutSymbol } from './layout.ts';
import { measureElement } from './measureElement.ts';

type ViewElement = ComponentRef<typeof View>;

/** The stream of an element's measurements. `next` replaces the latest; the others take one now, and fail while nothing is mounted. */
export type MeasurementControl = Subject<LayoutRecord> & Record<'measure' | 'measureInLayout', () => Promise<LayoutRecord>>;

type MeasurementOptions<E, I> = {
  /** An element mounted elsewhere. */
  ref?: RefObject<E | null>;
  /** Measures the place in the window, not in the parent. */
  useOffsets?: boolean;
  /** Stands in until the element is measured. */
  initialMeasurements?: I;
  /** Keeps the last measurement when the element goes away. */
  preserveState?: boolean;
  /** Leaves measurements to `next`. */
  bypass?: boolean;
};

type Target = { ref: RefObject<unknown> & { [onLayoutSymbol]?: LayoutListener }; control: MeasurementControl };

const createTarget = (ref: RefObject<unknown>, useOffsets: boolean): Target => {
  const stream = new Subject<LayoutRecord>();
  const measure = async () => {
    const record = await measureElement(ref.current, useOffsets);
    stream.next(record);
    return record;
  };
  return { ref, control: Object.assign(stream, { measure, measureInLayout: measure }) };
};

/** Follows the layout of an element, or of a list of them, and measures again when `deps` change. */
export function useMeasurements<E = ViewElement>(options: { length: number }): [RefObject<E | null>[], (LayoutRecord | undefined)[]];
export function useMeasurements<E = ViewElement, I = undefined>(
  options?: MeasurementOptions<E, I>,
  deps?: readonly unknown[],
): [RefObject<E | null>, LayoutRecord | I, MeasurementControl];
export function useMeasurements(
  {
    length,
    ref,
    useOffsets = false,
    initialMeasurements,
    preserveState = false,
    bypass = false,
  }: MeasurementOptions<unknown, unknown> & { length?: number } = {},
  deps: readonly unknown[] = [],
): unknown {
  const targets = useMemo(
    () => Array.from({ length: length ?? 1 }, () => createTarget(ref ?? { current: null }, useOffsets)),
    [length, ref, useOffsets],
  );
  const [records, setRecords] = useState<Readonly<Record<number, LayoutRecord | undefined>>>({});
  const store = (index: number, record?: LayoutRecord) =>
    setRecords((before) => (isEqual(before[index], record) ? before : { ...before, [index]: record }));

  const follow = useHandler((index: number, layout?: LayoutRecord) => {
    const control = targets[index]?.control;
    if (bypass) return;
    if (!layout) {
      if (!preserveState) store(index);
    } else if (useOffsets) control?.measure().catch(noop);
    else control?.next(layout);
  });

  useEffect(() => {
    const subscriptions = targets.map(({ control }, index) => control.subscribe((record) => store(index, record)));
    if (!ref)
      targets.forEach((target, index) => {
        target.ref[onLayoutSymbol] = (layout) => follow(index, layout);
      });
    return () => subscriptions.forEach((subscription) => subscription.unsubscribe());
  }, [targets, ref, follow]);

  useEffect(() => {
    if (!bypass) targets.forEach(({ control }) => control.measure().catch(noop)); // an element that isn't there yet reports its layout later
    // oxlint-disable-next-line react/exhaustive-deps -- and whenever the caller's list changes
  }, [targets, bypass, ...deps]);

  const latest = targets.map((_, index) => records[index] ?? initialMeasurements);
  return length === undefined ? [targets[0]?.ref, latest[0], targets[0]?.control] : [targets.map((target) => target.ref), latest];
}
