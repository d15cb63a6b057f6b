import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';
import { inAurelle as wrapper } from '#testing/inTheme.tsx';
import { VirtualizedList, type VirtualizedListHandle, type VirtualizedListProps } from './index.ts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const ref = createRef<VirtualizedListHandle>();
const onIndexChanged = jest.fn();
const onSlide = jest.fn();
beforeEach(() => [onIndexChanged, onSlide].forEach((told) => told.mockClear()));

const weeks = (props: Partial<VirtualizedListProps<string>> = {}) => (
  <VirtualizedList
    ref={ref}
    mode="horizontal"
    data={['first', 'second', 'third']}
    itemSize={100}
    onIndexChanged={onIndexChanged}
    native={{ onSlide }}
    renderItem={(week, index) => <Text>{`${index} ${week}`}</Text>}
    {...props}
  />
);

/** Items are 100 wide in tests. */
const swipeTo = async (page: number) => {
  const list = screen.container.queryAll(({ type }) => type === 'RCTScrollView')[0]!;
  const size = { width: 400, height: 900 };
  const nativeEvent = { contentOffset: { x: page * 100, y: 0 }, contentSize: size, layoutMeasurement: size };
  await act(() => fireEvent.scroll(list, { nativeEvent }));
  await pass(200);
};

test('the handle stays within the list, and only swipes count as slides', async () => {
  await render(weeks(), { wrapper });
  await pass(200);
  expect(ref.current?.prev()).toBe(0);
  expect(ref.current?.next()).toBe(1);
  await swipeTo(1);
  expect([ref.current?.next(), ref.current?.next()]).toEqual([2, 2]);
  await swipeTo(2);
  expect(onIndexChanged.mock.calls.flat()).toEqual([0, 1, 2, 2]);
  expect(onSlide).not.toHaveBeenCalled();
  await swipeTo(1);
  expect(onSlide.mock.calls).toEqual([['prev', 1]]);
  expect(onIndexChanged).toHaveBeenLastCalledWith(1);
});

test('a vertical list moves to its item a moment after it opens', async () => {
  await render(weeks({ mode: 'vertical', scrollToIndex: 2 }), { wrapper });
  await pass(150);
  expect(onIndexChanged).not.toHaveBeenCalled();
  await pass(100);
  expect(onIndexChanged.mock.calls).toEqual([[2]]);
});

test('without items there is nothing to draw or to go to', async () => {
  await render(weeks({ data: [] }), { wrapper });
  expect(screen.toJSON()).toBeNull();
  expect([ref.current?.next(), ref.current?.prev()]).toEqual([0, 0]);
});
