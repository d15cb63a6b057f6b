import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { BoxHandle, MeasureOptions } from './BoxHandle.ts';

type Dimensions = { x: number; y: number; width: number; height: number };
type BoxMeasurementsOptions = {
  ref?: RefObject<BoxHandle | null>;
  /** When to measure: on each layout, or once and again with `deps`. */
  strategy?: 'listenLayout' | 'measureInLayout' | 'measure';
  measurementConfig?: MeasureOptions;
  onMeasure?: (dimensions: Dimensions) => void;
  deps?: readonly unknown[];
};

/** Follows the place and size of a box. `dimensions` is absent until they are known. */
export const useBoxMeasurements = ({
  ref: given,
  strategy = 'listenLayout',
  measurementConfig,
  onMeasure,
  deps = [],
}: BoxMeasurementsOptions = {}): { ref: RefObject<BoxHandle | null>; dimensions?: Dimensions } => {
  const own = useRef<BoxHandle>(null);
  const ref = given ?? own;
  const [dimensions, setDimensions] = useState<Dimensions>();
  const report = useEffectEvent((measured: Dimensions) => {
    setDimensions(measured);
    onMeasure?.(measured);
  });
  const measure = useEffectEvent((box: BoxHandle) => (strategy === 'measure' ? box.measure() : box.measureInLayout(measurementConfig)));

  useEffect(() => {
    const box = ref.current;
    if (!box) return undefined;
    if (strategy === 'listenLayout') {
      const subscription = box.listenLayout().subscribe((layout) => report(layout));
      return () => subscription.unsubscribe();
    }
    let isCurrent = true;
    measure(box).then(
      (measured) => isCurrent && report(measured),
      () => {}, // the box is gone: its last dimensions stay
    );
    return () => {
      isCurrent = false;
    };
    // oxlint-disable-next-line react/exhaustive-deps -- the caller's own list
  }, [ref, strategy, ...deps]);

  return { ref, dimensions };
};
