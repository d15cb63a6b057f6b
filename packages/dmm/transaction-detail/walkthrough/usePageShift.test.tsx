import type { BoxHandle } from '@component-factory/base';
import { act, renderHook } from '@testing-library/react-native';
import { createRef, type RefObject } from 'react';
import { Dimensions } from 'react-native';
import { usePageShift } from './usePageShift.ts';

const at = (pageY: number, height: number) => {
  const ref: RefObject<BoxHandle | null> = createRef();
  ref.current = { measure: async () => ({ pageY, height }) } as unknown as BoxHandle;
  return ref;
};

/** From the lower edge of the screen. */
test.each([
  ['in sight stays', -160, 60, false, 0],
  ['below the edge comes up', 40, 60, false, 124],
  ['needs room for the card below it', -160, 60, true, 100],
])('what is %s', async (_, top, height, isCardBelow, expected) => {
  const box = at(Dimensions.get('window').height + top, height);
  const { result, rerender } = await renderHook(usePageShift, { initialProps: { isCardBelow } });
  result.current.pageRef.current = at(0, 0).current;
  await act(() => rerender({ boxRef: box, isCardBelow }));
  expect(result.current.shift).toBe(expected);
});
