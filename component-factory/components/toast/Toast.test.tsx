/*
 * Runs the whole toast, from the provider's operations to the drawn card, on fake timers. `draw`
 * mounts a provider with a screen inside that picks up the context, and `perform` calls its
 * operations as a screen would. Time is then advanced by hand, past the countdown first and past
 * the slide out after it.
 */
import { act, fireEvent, render, renderHook } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { inAurelle, styleOf } from '#testing/inTheme.tsx';
import { type ToastContextValue, type ToastProps, ToastProvider, useToast } from './index.ts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const advance = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
/**
 * Milliseconds that are enough for a toast to slide out and be unmounted once its time is up.
 */
const LEAVING = 1500;

const draw = async (defaults: ToastProps = {}) => {
  // Renewed with each render of `Screen`, so `perform` works with the latest context value.
  let toast: Partial<ToastContextValue> = {};
  const Screen = () => {
    toast = useToast();
    return null;
  };
  const tree = (props: ToastProps) => (
    <GestureHandlerRootView>
      <ToastProvider {...props}>
        <Screen />
      </ToastProvider>
    </GestureHandlerRootView>
  );
  const view = await render(tree(defaults), { wrapper: inAurelle });
  const perform = (work: (operations: ToastContextValue) => void) => act(() => work(toast as ToastContextValue));
  return { ...view, perform, redraw: (props: ToastProps) => view.rerender(tree(props)) };
};

test.each([
  [undefined, 3000],
  [0, 3000],
  [5000, 5000],
])('with a time of %s it leaves after %d ms', async (dismissTimer, time) => {
  const { perform, getByText, queryByText } = await draw();
  await perform(({ show }) => show({ title: 'Saved', dismissTimer }));
  // Ten milliseconds before the end it must still be there. The next ten end the countdown, and
  // only after the slide out is the text gone.
  await advance(time - 10);
  getByText('Saved');
  await advance(10);
  await advance(LEAVING);
  expect(queryByText('Saved')).toBeNull();
});

test('the next toast takes the place of the one that is shown, for the time that is left', async () => {
  const { perform, getByText, queryByText } = await draw({ description: 'Default' });
  await perform(({ show }) => show({ title: 'First', description: 'Own' }));
  await advance(2000);
  await perform(({ show }) => show({ title: 'Second' }));
  // The second toast has no description and gets the provider's, not the "Own" of the first:
  // showing replaces the properties instead of adding to them.
  getByText('Default');
  expect(queryByText('First')).toBeNull();
  // 2000 of the 3000 ms went by with the first toast. The second didn't restart the countdown, as
  // the toast was visible throughout.
  await advance(1000);
  await advance(LEAVING);
  expect(queryByText('Second')).toBeNull();
});

// Hiding ends the first countdown at 2900 ms, so the toast shown 50 ms later starts a new one of
// 3000. After another 2900 it has 100 ms left; with the old countdown it would be long gone.
test('one that comes while the last is leaving has all its time', async () => {
  const { perform, getByText } = await draw();
  await perform(({ show }) => show({ title: 'First' }));
  await advance(2900);
  await perform(({ hide }) => hide());
  await advance(50);
  await perform(({ show }) => show({ title: 'Second' }));
  await advance(2900);
  expect(getByText('Second')).toBeOnTheScreen();
});

test('its action looks as the theme says, and the caller’s styles win over the theme’s', async () => {
  const onPress = jest.fn();
  const { perform, getByRole, container } = await draw();
  await perform(({ show }) =>
    show({ containerStyles: { borderRadius: 90, maxWidth: 200 }, actionButtonProps: { label: 'Retry', size: 'xxLarge', onPress } }),
  );
  await advance(100);
  await fireEvent.press(getByRole('button', { name: 'Retry' }));
  expect(onPress).toHaveBeenCalledTimes(1);
  // The height comes from the theme's button, which overrides the "xxLarge" that the caller asked
  // for.
  expect(styleOf(getByRole('button')).height).toBe(32);
  const [card] = container.queryAll(({ props }) => props.accessibilityRole === 'alert');
  expect(styleOf(card!)).toMatchObject({ borderRadius: 90, maxWidth: 200 });
});

test('a double tap on its action counts once, though it is still to be seen', async () => {
  const onPress = jest.fn();
  const { perform, getByRole } = await draw();
  await perform(({ show, hide }) =>
    show({
      actionButtonProps: {
        label: 'Retry',
        onPress: () => {
          hide();
          onPress();
        },
      },
    }),
  );
  await advance(1000);
  await fireEvent.press(getByRole('button', { name: 'Retry' }));
  await advance(50);
  // By now the toast is leaving: still drawn, but closed to touches. `hidden` lets the query find
  // the button even if it is hidden from accessibility.
  await fireEvent.press(getByRole('button', { name: 'Retry', hidden: true }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('an iPhone, which doesn’t watch live regions, is told each toast', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  const { perform } = await draw();
  await perform(({ show }) => show({ title: 'Not saved', description: 'Try again' }));
  await advance(1000);
  await perform(({ show }) => show({ title: 'Saved' }));
  // Long enough for the toast to go, so that the same words shown again count as a new
  // announcement.
  await advance(5000);
  await perform(({ show }) => show({ title: 'Saved' }));
  expect(announce.mock.calls.map(([text]) => text)).toEqual(['Not saved. Try again', 'Saved', 'Saved']);
});

test('another edge for the provider’s toasts resets the one that is shown', async () => {
  const { perform, redraw, queryByText, getByText } = await draw();
  await perform(({ show }) => show({ title: 'Old' }));
  // Only the changed edge triggers the reset; the new title comes along because the provider
  // passes on all its current properties.
  await redraw({ placement: { vertical: 'bottom' }, title: 'Usual' });
  await advance(100);
  expect(queryByText('Old')).toBeNull();
  getByText('Usual');
});

test('without a provider there is nothing to show a toast with', async () => {
  const { result } = await renderHook(useToast);
  expect(result.current).toEqual({});
});
