/*
 * Drives the carousel by swipes, handle calls, presses and screen reader actions, and compares
 * what it tells its owner with the place it announces. `draw` collects the calls of `onChange` and
 * `onReady` in one list, so their order is checked too. Time stands still between steps: `move`,
 * `change` and `swipe` each let it pass afterwards, while a plain `fireEvent` needs its own
 * `pass`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';
import { GestureHandlerRootView, State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { inAurelle as wrapper } from '#testing/inTheme.tsx';
import { AccountsCarousel, Carousel, type CarouselHandle, type CarouselProps } from './index.ts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
/**
 * The default has to outlast a move between slides; a shorter wait catches the carousel on its
 * way.
 */
const pass = (milliseconds = 1500) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

const SLIDES = ['One', 'Two', 'Three', 'Four', 'Five', 'Six'];
const renderItem = ({ item }: { item: string }) => <Text>{item}</Text>;

const draw = async (props: Partial<CarouselProps<string>> = {}) => {
  const told: unknown[] = [];
  const ref = createRef<CarouselHandle>();
  const carousel = (changed?: Partial<CarouselProps<string>>) => (
    <GestureHandlerRootView>
      <Carousel
        ref={ref}
        data={SLIDES}
        renderItem={renderItem}
        snap
        itemWidth={300}
        containerWidth={300}
        onChange={(index) => told.push(index)}
        onReady={() => told.push('ready')}
        {...props}
        {...changed}
      />
    </GestureHandlerRootView>
  );
  const { rerender } = await render(carousel(), { wrapper });
  await pass();
  return {
    // Empties the list as it returns it, so each check sees just what was told since the last one.
    // Tests call it once after `draw` to drop the messages of the start.
    since: () => told.splice(0),
    move: async (act_: (handle: CarouselHandle) => void, wait?: number) => {
      await act(async () => act_(ref.current!));
      await pass(wait);
    },
    // Renders again with the changed properties over the first ones, on the same mounted carousel.
    change: (changed: Partial<CarouselProps<string>>) => rerender(carousel(changed)).then(() => pass()),
  };
};
/**
 * A negative `way` drags left, towards later slides. A `way` of 0 is a touch that never becomes a
 * drag: it begins and then fails, with no velocity.
 */
const swipe = async (way: number, velocityX = Math.sign(way) * 100) => {
  const at = (state: State, translationX: number) => ({ state, translationX, translationY: 0, velocityX, velocityY: 0 });
  // A drag turns active at 0 before it moves, so the whole distance counts from the start.
  const moves = way === 0 ? [] : [at(State.ACTIVE, 0), at(State.ACTIVE, way)];
  await act(async () =>
    fireGestureHandler(getByGestureTestId('carousel'), [at(State.BEGAN, 0), ...moves, at(way === 0 ? State.FAILED : State.END, way)]),
  );
  await pass();
};
/**
 * The announced place counts from one, so index 2 of six slides reads `3 / 6`.
 */
const shown = () => screen.getByRole('slider').props['aria-valuetext'];

test('a swipe leads on once it is long enough', async () => {
  const { since } = await draw({ initialIndex: 2 });
  expect(since()).toEqual([2, 'ready']);
  // 19 is too short and leaves the slide in place with nothing told; 20 is enough.
  await swipe(-19);
  expect([since(), shown()]).toEqual([[], '3 / 6']);
  await swipe(-20);
  expect([since(), shown()]).toEqual([[3], '4 / 6']);
  // 350 is more than one slide of 300, and leads two back, from index 3 to 1.
  await swipe(350);
  expect([since(), shown()]).toEqual([[1], '2 / 6']);
});

test('touched on its way, it settles on the nearest slide', async () => {
  const { move, since } = await draw();
  since();
  // After 100 ms the trip from 0 to 4 is still under way. The touch stops it near index 2, and
  // this is told although `goTo` itself isn't.
  await move((carousel) => carousel.goTo({ index: 4 }), 100);
  await swipe(0);
  expect([since(), shown()]).toEqual([[2], '3 / 6']);
});

test('its owner moves it; only `goTo` goes untold', async () => {
  const { since, move } = await draw();
  since();
  await move((carousel) => carousel.next());
  expect([since(), shown()]).toEqual([[1], '2 / 6']);
  // An index beyond the end is held to the last slide, 5.
  await move((carousel) => carousel.goTo({ index: 99, animated: false }));
  expect([since(), shown()]).toEqual([[], '6 / 6']);
  await move((carousel) => carousel.previous());
  // From index 4, a move by -600 is worth two slides of 300, but the carousel stops at the last
  // one.
  await move((carousel) => carousel.move(-600));
  expect([since(), shown()]).toEqual([[4, 5], '6 / 6']);
  // Starting afresh tells `ready` once more and keeps the current slide.
  await move((carousel) => carousel.reinitialize());
  expect([since(), shown()]).toEqual([['ready'], '6 / 6']);
});

test('a press leads to a slide, the shorter way around a ring', async () => {
  const onItemPress = jest.fn();
  // Three slides of 300 fit into 900. With the first one centred, the ring puts the last on its
  // left, where it can be pressed.
  const { since } = await draw({ containerWidth: 900, centered: true, infinite: true, pressToSlide: true, onItemPress });
  since();
  await fireEvent.press(screen.getByText('Six'));
  // `currentIndex` is the slide from before the press moves the carousel.
  expect(onItemPress).toHaveBeenCalledWith({ currentIndex: 0, pressedItemIndex: 5 });
  await pass();
  await fireEvent.press(screen.getByText('One'));
  await pass();
  // Each press is told as one change, without any slides in between.
  expect(since()).toEqual([5, 0]);
});

test('screen readers move it, and find only what is in view', async () => {
  const { since } = await draw();
  since();
  // No time passes between the actions, so each counts from the slide the last one aimed at, not
  // from where the carousel has got to.
  for (const actionName of ['increment', 'increment', 'decrement'])
    await fireEvent(screen.getByRole('slider'), 'accessibilityAction', { nativeEvent: { actionName } });
  await pass();
  expect(since()).toEqual([1, 2, 1]);
  // Queries leave out hidden elements by default, so slides out of view aren't found.
  expect(SLIDES.filter((text) => screen.queryByText(text))).toEqual(['Two']);
});

test('it tells when it comes to an end', async () => {
  const onEdges = jest.fn();
  // With two slides, one step reaches the end. The added slides then make index 1 neither start
  // nor end, which is told without a move.
  const { move, change } = await draw({ onEdges, data: SLIDES.slice(0, 2) });
  await move((carousel) => carousel.next());
  await change({ data: SLIDES });
  expect(onEdges.mock.calls.flat()).toEqual([
    { start: true, end: false },
    { start: false, end: true },
    { start: false, end: false },
  ]);
  expect(shown()).toBe('2 / 6');
});

test('slides far away are drawn when they come near, and stay', async () => {
  // At index 0, one visible item means that the slide itself and its neighbour are drawn.
  const { move } = await draw({ visibleItems: 1 });
  const drawn = () => SLIDES.filter((text) => screen.queryByText(text, { includeHiddenElements: true }));
  expect(drawn()).toEqual(['One', 'Two']);
  // Draws the target and both its neighbours. `Three`, merely passed on the way, stays undrawn,
  // and the first two are kept.
  await move((carousel) => carousel.goTo({ index: 4 }));
  expect(drawn()).toEqual(['One', 'Two', 'Four', 'Five', 'Six']);
});

test('slides of their own width are measured first', async () => {
  // Without a width the first index is told at once, but `ready` waits until both slides have
  // reported their layout.
  const { since } = await draw({ itemWidth: undefined, data: SLIDES.slice(0, 2) });
  expect(since()).toEqual([0]);
  for (const text of ['One', 'Two'])
    await fireEvent(screen.getByText(text, { includeHiddenElements: true }).parent!, 'layout', { nativeEvent: { layout: { width: 200 } } });
  expect(since()).toEqual(['ready']);
});

test('accounts', async () => {
  const data = ['Savings', 'Daily'].map((text) => ({ middleContent: { title: { text } } }));
  // A centred slide of 300 in 390 leaves 45 on either side, so the first account can still be
  // found after the swipe to the second.
  await render(
    <GestureHandlerRootView>
      <AccountsCarousel data={data} itemWidth={300} containerWidth={390} />
    </GestureHandlerRootView>,
    { wrapper },
  );
  await pass();
  await swipe(-60);
  expect(shown()).toBe('2 / 2');
  expect(screen.getByText('Savings')).toBeOnTheScreen();
});
