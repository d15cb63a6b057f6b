import type { BoxHandle } from '@component-factory/base';
import { act, renderHook } from '@testing-library/react-native';
import { type Reveal, toLeftEdge, toNearestEdge } from './reveal.ts';
import { useTabStrip } from './useTabStrip.ts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Five tabs of 100 points; half of the strip is seen. */
test.each<[string, Reveal, number, number, number | undefined]>([
  ['seen whole', toLeftEdge, 0, 1, undefined],
  ['partly seen at the right', toLeftEdge, 0, 2, 200],
  ['partly seen at the left', toLeftEdge, 150, 1, 100],
  ['at the end', toLeftEdge, 0, 4, 250],
  ['seen whole', toNearestEdge, 150, 2, undefined],
  ['partly seen at the right', toNearestEdge, 0, 2, 100],
  ['far to the right', toNearestEdge, 0, 3, 150],
  ['to the left', toNearestEdge, 150, 0, 0],
])('a tab %s is brought into view', async (_, reveal, x, active, expected) => {
  const scrollTo = jest.fn();
  const { result, rerender } = await renderHook((index: number) => useTabStrip(index, reveal), { initialProps: -1 });
  const layout = { x: 0, width: 500, height: 40 };
  await act(() => {
    const { viewProps, stripProps, placeTab } = result.current;
    viewProps.ref.current = { getScrollOffset: () => ({ x, y: 0 }), scrollTo } as unknown as BoxHandle;
    viewProps.onLayoutChanged({ ...layout, width: 250 });
    stripProps.onLayoutChanged(layout);
    for (const index of [0, 1, 2, 3, 4]) placeTab(index)({ ...layout, x: 100 * index, width: 100 });
  });
  await rerender(active);
  await act(() => jest.runAllTimers());
  expect(scrollTo.mock.calls).toEqual(expected === undefined ? [] : [[{ x: expected }]]);
});
