/*
 * Gathers the items' heights by key in one map that outlives renders, and hands them to the grid's
 * shared `elements` in one go, so that no layout is made from half of them.
 */
import { useHandler } from '@component-factory/base';
import { useState } from 'react';
import type { SharedGrid } from './SharedGrid.ts';

/** Collects the items' heights; they count once all are known. */
export const useMeasuring = (data: readonly { id: string | number }[], { elements }: SharedGrid) => {
  const [heights] = useState(() => new Map<string, number>());
  const [isMeasured, setMeasured] = useState(false);
  const measure = useHandler((id: string, height: number) => {
    if (heights.get(id) === height) return;
    heights.set(id, height);
    if (!data.every((item) => heights.has(String(item.id)))) return;
    elements.set(Object.fromEntries(heights));
    setMeasured(true);
  });
  // An empty list has no item that could report a height, so it counts as measured at once.
  return { isMeasured: isMeasured || data.length === 0, measure };
};
