import { type Ref, useEffect } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { type LayoutListener, type LayoutRecord, onLayoutSymbol, toLayoutRecord } from '#platform/layout.ts';
import { useHandler } from '#tools/useHandler.ts';

/** Tells the listener that a reference object may carry. */
export const handleOnLayout = <E>(ref: Ref<E> | undefined, layout?: LayoutRecord): void => {
  if (typeof ref !== 'object' || ref === null || !(onLayoutSymbol in ref)) return;
  const listener = ref[onLayoutSymbol];
  if (typeof listener === 'function') (listener as LayoutListener)(layout);
};

/** Reports an element's layout, and nothing when it goes away. Without a listener it has no handler for the platform. */
export const useLayoutReport = <E>(
  onLayout: LayoutListener | undefined,
  refs: readonly (Ref<E> | undefined)[],
): ((event: LayoutChangeEvent) => void) | undefined => {
  const report = useHandler((layout?: LayoutRecord) => {
    onLayout?.(layout);
    refs.forEach((ref) => handleOnLayout(ref, layout));
  });
  useEffect(() => () => report(), [report]);
  if (!onLayout && !refs.some((ref) => typeof ref === 'object' && ref !== null)) return undefined;
  return ({ nativeEvent }) => report(toLayoutRecord(nativeEvent.layout));
};
