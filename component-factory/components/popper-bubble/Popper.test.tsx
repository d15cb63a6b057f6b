import type { BoxHandle } from '@component-factory/base';
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Dimensions, Text } from 'react-native';
import { inAurelle as wrapper } from '#testing/inTheme.tsx';
import { Popper, type PopperHandle, type PopperProps } from './index.ts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const isThere = () => screen.queryByText('Bubble') !== null;

const draw = async (props: Partial<PopperProps> = {}) => {
  const events: string[] = [];
  const ref = createRef<PopperHandle>();
  const anchorRef = createRef<BoxHandle>();
  const bubble = (visible?: boolean) => (
    <Popper
      ref={ref}
      anchorRef={anchorRef}
      visible={visible}
      animation={{ type: 'fade-in-out', duration: 100 }}
      onShowStart={() => events.push('start')}
      onCloseRequest={() => events.push('close')}
      onCloseEnd={() => events.push('end')}
      {...props}
    >
      <Text>Bubble</Text>
    </Popper>
  );
  const { rerender } = await render(bubble(), { wrapper });
  const use = (step: (handle: PopperHandle) => void) => act(async () => step(ref.current!));
  return { events, use, show: (visible: boolean) => rerender(bubble(visible)) };
};

test('it follows `visible`, tells each step once, and stays until it has faded', async () => {
  const { events, show } = await draw();
  expect(isThere()).toBe(false);
  await show(true);
  expect([isThere(), events]).toEqual([true, ['start']]);
  await show(false);
  await pass(90);
  expect([isThere(), events]).toEqual([true, ['start', 'close']]);
  await pass(20);
  expect([isThere(), events]).toEqual([false, ['start', 'close', 'end']]);
});

test('shown again while it closes, it stays and doesn’t begin anew', async () => {
  const { events, use } = await draw();
  await use((bubble) => bubble.show());
  await use((bubble) => bubble.hide());
  await pass(50);
  await use((bubble) => bubble.show());
  await pass(500);
  expect([isThere(), events]).toEqual([true, ['start', 'close']]);
  await use((bubble) => expect(bubble.isOpen()).toBe(true));
});

test.each([false, true])('when the screen turns it closes at once, unless that is switched off: %s', async (disableAutoClose) => {
  const { events, use } = await draw({ disableAutoClose });
  await use((bubble) => bubble.show());
  const { window, screen: whole } = { window: Dimensions.get('window'), screen: Dimensions.get('screen') };
  await act(() => Dimensions.set({ window: { ...window, width: window.height, height: window.width }, screen: whole }));
  expect([isThere(), events]).toEqual(disableAutoClose ? [true, ['start']] : [false, ['start', 'close']]);
  await act(() => Dimensions.set({ window, screen: whole }));
});
