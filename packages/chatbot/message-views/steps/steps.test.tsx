import { act, renderHook } from '@testing-library/react-native';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { slidesOf, useStepsScroll } from './useStepsScroll.ts';

const steps = (...images: (string | undefined)[]) => images.map((image, index) => ({ order: index + 1, image }));

test.each([
  [
    [undefined, 'a', undefined, 'b'],
    [0, 0, 0, 1],
  ],
  [
    [undefined, undefined],
    [0, 0],
  ],
  [[], []],
])('steps with the pictures %j stand by the slides %j', (images, slides) => {
  expect(slidesOf(steps(...images))).toEqual(slides);
});

const guide = steps('a', undefined, 'b');
const open = async () => {
  const { result } = await renderHook(() => useStepsScroll(guide));
  const scrollTo = jest.fn();
  result.current.list.current = { scrollTo } as never;
  [0, 100, 200].forEach((y, position) => result.current.measureRow(position)({ nativeEvent: { layout: { y } } } as LayoutChangeEvent));
  const shown = () => (scrollTo.mock.lastCall as [{ y: number }] | undefined)?.[0].y;
  return { result, shown };
};

test.each([
  [49, 0, 0],
  [150, 100, 0],
  [151, 200, 1],
  [900, 200, 1],
])('a list that is left at %d goes to the step at %d and shows slide %d', async (y, top, slide) => {
  const { result, shown } = await open();
  await act(async () => result.current.snap({ nativeEvent: { contentOffset: { y } } } as NativeSyntheticEvent<NativeScrollEvent>));
  expect([shown(), result.current.slide]).toEqual([top, slide]);
});

test('another picture brings its step to the top', async () => {
  const { result, shown } = await open();
  await act(async () => result.current.showStepOf(0));
  expect(shown()).toBeUndefined();
  await act(async () => result.current.showStepOf(1));
  expect([shown(), result.current.slide]).toEqual([200, 1]);
});
