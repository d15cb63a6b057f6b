import { inAurelle, movingStyleOf } from '@component-factory/components/testing';
import { act, render, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import Animated, { useSharedValue } from 'react-native-reanimated';
import { RollingNumber } from './rolling-number/RollingNumber.tsx';
import { useCollapse } from './useCollapse.ts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const TALLEST = Dimensions.get('window').height;

// The goal is 98 high: it reaches the top at an offset of 140.
test.each([
  ['at rest', 0, 318, 0, 1],
  ['moving', 100, 218, -100, 1],
  ['with the goal at the top', 200, 118, -140, 1],
  ['collapsed', 5000, 56, -140, 1],
  ['pulled down', -159, 477, 0, 2],
  ['pulled down further', -5000, TALLEST, 0, 3],
])('the header %s', async (_, offset, height, translateY, scale) => {
  const Header = () => {
    const { containerStyle, pictureStyle } = useCollapse(useSharedValue(offset), 98);
    return (
      <Animated.View testID="header" style={containerStyle}>
        <Animated.View testID="picture" style={pictureStyle} />
      </Animated.View>
    );
  };
  await render(<Header />, { wrapper: inAurelle });
  const [header, picture] = ['header', 'picture'].map((id) => movingStyleOf(screen.getByTestId(id)));
  expect(header).toMatchObject({ height });
  expect(picture).toMatchObject({ transform: [{ translateY: expect.closeTo(translateY) }, { scale }] });
});

test('digits roll to a larger amount, each in its place, and not to a smaller one', async () => {
  const draw = (value: number) => <RollingNumber value={value} number={value.toFixed(2)} digitAppearance="subtitle-100-04" />;
  const { rerender } = await render(draw(99.5), { wrapper: inAurelle });
  const shown = () =>
    screen
      .root!.queryAll(({ props }) => 'jestAnimatedStyle' in props)
      .map((column) => -Number((movingStyleOf(column) as { transform: [{ translateY: number }] }).transform[0].translateY) / 28)
      .reverse();
  const change = async (value: number, milliseconds: number) => {
    await rerender(draw(value));
    await act(async () => jest.advanceTimersByTime(milliseconds));
  };
  expect(shown()).toEqual([9, 9, 5, 0]);
  await change(100.5, 400);
  expect(shown()).toEqual([1, 9, 9, 5, 0]);
  await change(100.5, 4000);
  expect(shown()).toEqual([1, 0, 0, 5, 0]);
  await change(20.75, 0);
  expect(shown()).toEqual([2, 0, 7, 5]);
});
