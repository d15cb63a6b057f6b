/*
 * Checks where a skeleton's moving band starts and that bones of equal width stay in step, with
 * fake timers driving the animation.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { inAurelle as wrapper, movingStyleOf } from '#testing/inTheme.tsx';
import { Skeleton } from './index.ts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

type Element = NonNullable<typeof screen.root>;
const placeOfBand = (bone: Element) => {
  const { transform } = movingStyleOf(bone.children[0] as Element) as { transform: [{ translateX: number }] };
  return transform[0].translateX;
};

test.each([
  [80, -80],
  [300, -120],
])('the band of a bone of width %d starts at %d', async (width, start) => {
  // The band starts its own width to the left of the bone: the full 80, but 120 for a bone of 300,
  // where the theme's limit holds.
  await render(<Skeleton width={width} />, { wrapper });
  expect(placeOfBand(screen.root!)).toBe(start);
});

test('a bone as wide as its place moves in step with one of the same width', async () => {
  const bones = (
    <>
      <Skeleton width={50} />
      <Skeleton width="60%" />
    </>
  );
  await render(bones, { wrapper });
  const [known, measured] = screen.container.children as [Element, Element];
  // A width in per cent is known only from this event.
  await fireEvent(measured, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 50, height: 8 } } });
  await act(() => jest.advanceTimersByTimeAsync(300));
  // Shows that the band has moved at all; two bands standing still would also be equal.
  expect(placeOfBand(measured)).toBeGreaterThan(-50);
  expect(placeOfBand(measured)).toBe(placeOfBand(known));
});
