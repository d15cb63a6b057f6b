import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Dimensions, Text, View } from 'react-native';
import { inAurelle } from '#testing/inTheme.tsx';
import { poppable, type PopperHandle, PopperV2, type PopperV2Props } from './index.ts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const menu = (props: PopperV2Props = {}) => (
  <PopperV2 popper={<Text>Menu</Text>} {...props}>
    <Text>Anchor</Text>
  </PopperV2>
);
const open = async (props?: PopperV2Props) => {
  const view = await render(menu(props), { wrapper: inAurelle });
  return { ...view, isThere: () => screen.queryByText('Menu') !== null };
};

test('a press on the anchor opens it, one on the popup closes it, and each step is told', async () => {
  const onVisibilityChange = jest.fn();
  const { isThere } = await open({ onVisibilityChange });
  expect(isThere()).toBe(false);
  await fireEvent.press(screen.getByText('Anchor'));
  await pass(1000);
  expect(isThere()).toBe(true);
  await fireEvent.press(screen.getByText('Menu'));
  await pass(50);
  expect(isThere()).toBe(true); // it fades out first
  await pass(1000);
  expect(isThere()).toBe(false);
  expect(onVisibilityChange.mock.calls).toEqual([
    [true, false],
    [true, true],
    [false, false],
  ]);
});

test('a press beside it is told, but not the second tap of the double tap that opened it', async () => {
  const onPress = jest.fn();
  const { container } = await open({
    visible: true,
    renderBackdrop: (backdrop) => <PopperV2.Backdrop {...backdrop} onPress={onPress} />,
  });
  const tapBeside = async () => {
    const [backdrop] = container.queryAll(({ props }) => props.onTouchStart !== undefined);
    await fireEvent(backdrop!, 'touchStart');
    await fireEvent(backdrop!, 'touchEnd');
    return onPress.mock.calls.length;
  };
  await pass(100);
  expect(await tapBeside()).toBe(0);
  await pass(500);
  expect(await tapBeside()).toBe(1);
});

test('its handle stays the same, and the last wish counts', async () => {
  const ref = createRef<PopperHandle>();
  const { isThere, rerender } = await open({ ref, triggerMode: 'ref' });
  const handle = ref.current;
  await act(async () => {
    void handle?.show();
    void handle?.hide();
  });
  await pass(1500);
  expect([isThere(), handle?.isVisible()]).toEqual([false, false]);
  let shown: unknown;
  await act(async () => void handle?.show().then((move) => (shown = move)));
  await pass(1500);
  expect(shown).toMatchObject({ finished: true, isVisible: true, placement: 'top' });
  await rerender(menu({ ref, triggerMode: 'ref', gap: 4 }));
  expect([ref.current === handle, handle?.isVisible()]).toEqual([true, true]);
});

test.each([
  ['close', false],
  ['reposition', true],
  ['noop', true],
] as const)('when the screen turns: %s', async (onContextChange, stays) => {
  const { isThere } = await open({ visible: true, onContextChange });
  await pass(1500);
  expect(isThere()).toBe(true);
  const { window, screen: whole } = { window: Dimensions.get('window'), screen: Dimensions.get('screen') };
  await act(() => Dimensions.set({ window: { ...window, width: window.height, height: window.width }, screen: whole }));
  await pass(1500);
  expect(isThere()).toBe(stays);
  await act(() => Dimensions.set({ window, screen: whole }));
});

test('disabled, it is its anchor alone', async () => {
  const { isThere } = await open({ visible: true, disabled: true });
  await pass(1500);
  expect([isThere(), screen.queryByText('Anchor') !== null]).toEqual([false, true]);
});

test('any drawing can be a popper', async () => {
  const Hint = poppable<{ text: string }>(({ text, handlers, refs, visibilitySignal, ...props }) => {
    expect(props).not.toHaveProperty('gap');
    return (
      <View ref={refs.anchorRef}>
        <Text onPress={() => void handlers.show()}>{visibilitySignal ? text : 'Ask'}</Text>
      </View>
    );
  });
  await render(<Hint text="Answer" gap={4} />, { wrapper: inAurelle });
  await fireEvent.press(screen.getByText('Ask'));
  await pass(1500);
  expect(screen.getByText('Answer')).toBeOnTheScreen();
});
