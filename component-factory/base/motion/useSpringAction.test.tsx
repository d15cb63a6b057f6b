/*
 * Tests the hooks that show and hide a layer or a popup, on fake timers so that a run can be
 * stopped halfway and looked at. Small components call the hooks and put the latest result into an
 * object outside React, which the tests read between steps. The cases cover the order of
 * callbacks, mounting, overtaken moves, delays and closing.
 */
import { act, render } from '@testing-library/react-native';
import { View } from 'react-native';
import { type SpringAction, type SpringActionOptions, useSpringAction } from './useSpringAction.ts';
import { type SpringPopup, type SpringPopupOptions, useSpringPopup } from './useSpringPopup.ts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The async form lets promises settle between timers, so the awaits inside a move go on while time
 * passes; `act` applies the state changes that follow.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

const renderAction = async (options: SpringActionOptions) => {
  // Written anew by each render, so that a test calls the newest `start` and reads the newest
  // signal.
  const current: { action?: SpringAction } = {};
  const Shown = () => {
    current.action = useSpringAction({ config: { duration: 100 }, ...options });
    return current.action.signal ? <View testID="layer" /> : null;
  };
  const screen = await render(<Shown />);
  // The move's promise is deliberately not awaited: it resolves only when time advances, and fake
  // time stands still until `pass` is called.
  return { screen, start: (target: 0 | 1) => act(async () => void current.action?.start(target)) };
};

test('what is shown is mounted before the first step and leaves after the last', async () => {
  const steps: string[] = [];
  // Reads `screen`, which is declared below, so it may be called only once `renderAction` has
  // resolved.
  const isMounted = () => (screen.queryByTestId('layer') ? 'mounted' : 'gone');
  const { screen, start } = await renderAction({
    onBeforeStart: (target) => void steps.push(`before ${target} ${isMounted()}`),
    onStart: (target) => void steps.push(`start ${target}`),
    onRest: (target) => void steps.push(`rest ${target} ${isMounted()}`),
  });
  expect(isMounted()).toBe('gone');
  await start(1);
  await pass(200);
  await start(0);
  // Half of the 100 ms hide, so the layer must still be there; the next 100 ms go past its end.
  await pass(50);
  expect(isMounted()).toBe('mounted');
  await pass(100);
  expect(isMounted()).toBe('gone');
  // The last entry still says mounted because `onRest` is called right after the signal is
  // switched off, before React has rendered that.
  expect(steps).toEqual(['before 1 mounted', 'start 1', 'rest 1 mounted', 'before 0 mounted', 'start 0', 'rest 0 mounted']);
});

test('a failing first step holds nothing up, and a later move overtakes a waiting one', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
  const onRest = jest.fn();
  // The show waits 50 ms and the hide fails at once. By the time the show's wait ends, the hide
  // has raised the move number from 1 to 2, so the show gives up and only the hide reports its
  // rest.
  const onBeforeStart = jest.fn((target: 0 | 1) =>
    target === 1 ? new Promise((resolve) => setTimeout(resolve, 50)) : Promise.reject(new Error('not measured')),
  );
  const { screen, start } = await renderAction({ onRest, onBeforeStart });
  await start(1);
  await start(0);
  await pass(300);
  expect(onRest.mock.calls).toEqual([[0]]);
  expect(screen.queryByTestId('layer')).toBeNull();
});

const renderPopup = async (options: SpringPopupOptions, isVisible = false) => {
  const current = {} as { popup: SpringPopup };
  const Popup = ({ visible }: { visible: boolean }) => {
    current.popup = useSpringPopup({ config: { duration: 100 }, ...options, visible });
    return null;
  };
  const screen = await render(<Popup visible={isVisible} />);
  return { current, show: (visible: boolean) => screen.rerender(<Popup visible={visible} />) };
};

// The third case shows that `hideDelay` has no part in showing: both values are expected to set
// off at 0.
test.each([
  [{ delay: 300 }, { popup: 300, backdrop: 300 }],
  [
    { delay: 300, delayBackdrop: 100 },
    { popup: 300, backdrop: 100 },
  ],
  [{ hideDelay: 300 }, { popup: 0, backdrop: 0 }],
])('a popup with %j', async (options, starts) => {
  const { current, show } = await renderPopup(options);
  await show(true);
  const startedAt: Record<string, number> = {};
  // Looks every 20 ms, and `??=` keeps the first time a value is seen above 0. A run is noticed a
  // little after its delay ends, hence the 60 ms of leeway: a backdrop delayed by 100 must be seen
  // from 100 to below 160.
  for (let time = 0; time <= 400; time += 20) {
    if (current.popup.value.get() > 0) startedAt.popup ??= time;
    if (current.popup.valueBackdrop.get() > 0) startedAt.backdrop ??= time;
    await pass(20);
  }
  expect(startedAt.popup).toBeGreaterThanOrEqual(starts.popup);
  expect(startedAt.popup).toBeLessThan(starts.popup + 60);
  expect(startedAt.backdrop).toBeGreaterThanOrEqual(starts.backdrop);
  expect(startedAt.backdrop).toBeLessThan(starts.backdrop + 60);
});

test('a popup closes only once it has come to rest', async () => {
  const { current, show } = await renderPopup({});
  await show(true);
  await pass(50);
  // Comes at half of the 100 ms show, when `onRestIsVisible` is still false, so it is ignored and
  // the popup goes on to 1. The second call finds it at rest and hides it.
  await act(() => current.popup.close());
  await pass(300);
  expect([current.popup.onRestIsVisible, current.popup.value.get()]).toEqual([true, 1]);
  await act(() => current.popup.close());
  await pass(300);
  expect([current.popup.onRestIsVisible, current.popup.visibilitySignal, current.popup.value.get()]).toEqual([false, false, 0]);
});

test('a popup that is wanted from the start comes to rest too', async () => {
  // Even here the values begin at 0 and an effect starts the show; without that run nothing would
  // set `onRestIsVisible`.
  const { current } = await renderPopup({}, true);
  await pass(300);
  expect([current.popup.onRestIsVisible, current.popup.value.get(), current.popup.valueBackdrop.get()]).toEqual([true, 1, 1]);
});
