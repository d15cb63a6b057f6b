import { inAurelle as wrapper } from '@component-factory/components/testing';
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';
import { GestureHandlerRootView, State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { BottomSheet, type BottomSheetHandle } from './index.ts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const draw = async (height?: number) => {
  const ref = createRef<BottomSheetHandle>();
  const onClose = jest.fn();
  const sheet = (high?: number) => (
    <GestureHandlerRootView>
      <BottomSheet ref={ref} height={high} onClose={onClose}>
        <Text>Terms</Text>
      </BottomSheet>
    </GestureHandlerRootView>
  );
  const { rerender } = await render(sheet(height), { wrapper });
  const command = (give: (sheet: BottomSheetHandle) => void, milliseconds = 2000) =>
    act(async () => {
      give(ref.current!);
      await jest.advanceTimersByTimeAsync(milliseconds);
    });
  return { onClose, command, resize: (high: number) => rerender(sheet(high)) };
};
const isShown = () => screen.queryByText('Terms') !== null;

test('it is there from its opening until it has gone, and tells that once', async () => {
  const { onClose, command } = await draw(400);
  expect(isShown()).toBe(false);
  await command((sheet) => sheet.open());
  expect(isShown()).toBe(true);
  await command((sheet) => sheet.scrollTo(0), 50);
  await command((sheet) => sheet.scrollTo(0));
  await command((sheet) => sheet.scrollTo(0));
  expect(isShown()).toBe(false);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('called back on its way out, it stays; without a height it doesn’t come', async () => {
  const { onClose, command } = await draw(400);
  await command((sheet) => sheet.open());
  await command((sheet) => sheet.scrollTo(0), 50);
  await command((sheet) => sheet.open());
  expect(isShown()).toBe(true);
  expect(onClose).not.toHaveBeenCalled();

  const { command: give } = await draw();
  await give((sheet) => sheet.open());
  expect(screen.queryByText('Terms')).toBeNull();
});

test('another height doesn’t call it back on its way out', async () => {
  const { command, resize } = await draw(400);
  await command((sheet) => sheet.open());
  await resize(700);
  await command((sheet) => sheet.scrollTo(0), 50);
  await resize(400);
  await command(() => undefined);
  expect(isShown()).toBe(false);
});

test.each([
  [150, false],
  [250, true],
])('let go %d lower, it has gone: %p', async (translationY, hasGone) => {
  const { command } = await draw(400);
  await command((sheet) => sheet.open());
  await command(() =>
    fireGestureHandler(getByGestureTestId('bottom-sheet'), [
      { state: State.BEGAN, translationY: 0 },
      { state: State.ACTIVE, translationY: 0 },
      { state: State.ACTIVE, translationY },
      { state: State.END, translationY },
    ]),
  );
  expect(isShown()).toBe(!hasGone);
});
