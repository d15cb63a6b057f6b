import { inAurelle } from '@component-factory/components/testing';
import { act, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Text } from 'react-native';
import { GestureHandlerRootView, State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { ReanimatedCarousel } from './index.ts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const pass = (milliseconds = 1000) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

const open = async (props?: { autoPlay: boolean }) => {
  const onChange = jest.fn();
  const carousel = (selectedIndex: number) => (
    <GestureHandlerRootView>
      <ReanimatedCarousel
        data={['One', 'Two', 'Three', 'Four']}
        carouselWidth={300}
        itemDimensions={{ height: 100 }}
        selectedIndex={selectedIndex}
        onChange={onChange}
        autoPlayInterval={2000}
        {...props}
      >
        {(item) => <Text>{item}</Text>}
      </ReanimatedCarousel>
    </GestureHandlerRootView>
  );
  const { rerender } = await render(carousel(0), { wrapper: inAurelle });
  await pass();
  return { told: () => onChange.mock.calls.splice(0).flat(), choose: (index: number) => rerender(carousel(index)) };
};
const drag = (ways: number | number[], velocityX: number) => {
  const places = [ways].flat();
  const at = (state: State, translationX: number) => ({ state, translationX, translationY: 0, velocityX, velocityY: 0 });
  const moves = [at(State.BEGAN, 0), at(State.ACTIVE, 0), ...places.map((way) => at(State.ACTIVE, way)), at(State.END, places.at(-1)!)];
  return act(async () => fireGestureHandler(getByGestureTestId('pages'), moves));
};
const shown = () => screen.getByRole('slider').props['aria-valuetext'];

test('a page counts as soon as it is nearest the middle', async () => {
  const { told } = await open();
  await drag(-60, -800);
  await pass(150);
  expect([told(), shown(), screen.queryByText('One')]).toEqual([[1], '2 / 4', null]);
  await pass();
  expect(told()).toEqual([]);
});

test.each([
  ['slowly by most of a page', -240, 0, '2 / 4'],
  ['slowly by less than half', -120, -50, '1 / 4'],
  ['past the end', 200, 900, '1 / 4'],
  ['in a single short flick', 0, -900, '2 / 4'],
  ['first a little to the other side', [12, -270], 0, '2 / 4'],
  ['so, and in a flick', [12, -150], -900, '2 / 4'],
])('dragged %s', async (_, way, velocity, place) => {
  await open();
  await drag(way, velocity);
  await pass();
  expect(shown()).toBe(place);
});

test.each([
  ['held', 0],
  ['still moving', 900],
])('a page that a finger pulls aside and puts back, %s, stays the chosen one', async (_, velocity) => {
  const { told, choose } = await open();
  await choose(1);
  await pass();
  told();
  await drag([-200, 0], velocity);
  await pass();
  expect([told(), shown()]).toEqual([[], '2 / 4']);
});

test('pages on the way to a chosen one are not told', async () => {
  const { told, choose } = await open();
  await choose(3);
  await pass();
  expect([told(), shown()]).toEqual([[3], '4 / 4']);
});

test.each([
  ['the pages turn by themselves', false, '3 / 4'],
  ['with a screen reader they wait for the customer', true, '1 / 4'],
])('%s', async (_, isRead, place) => {
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValueOnce(isRead);
  await open({ autoPlay: true });
  await pass(5500);
  expect(shown()).toBe(place);
});
