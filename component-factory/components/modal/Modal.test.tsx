import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { BackHandler, Text } from 'react-native';
import { inAurelle as wrapper, movingStyleOf } from '#testing/inTheme.tsx';
import { Modal, type ModalHandle, type ModalProps } from './index.ts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const [onShow, onHide] = [jest.fn(), jest.fn()];
beforeEach(() => [onShow, onHide].forEach((told) => told.mockClear()));

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const modal = (props?: ModalProps) => (
  <Modal onShow={onShow} onHide={onHide} {...props}>
    <Text>Question</Text>
  </Modal>
);
const isThere = () => screen.queryByText('Question') !== null;
const pressBeside = () => fireEvent.press(screen.getByTestId('modal-backdrop'));

test('a press beside it closes it, and its end is told once', async () => {
  const { rerender } = await render(modal({ visible: true }), { wrapper });
  await pass(32);
  expect(movingStyleOf(screen.getByText('Question').parent!).opacity).toBeLessThan(1);
  await pass(2000);
  expect(movingStyleOf(screen.getByText('Question').parent!)).toMatchObject({ opacity: 1, transform: [{ scale: 1 }] });
  await pressBeside();
  await pass(32);
  expect(isThere()).toBe(true);
  await pass(2000);
  expect(isThere()).toBe(false);
  await rerender(modal({ visible: false }));
  await pass(2000);
  expect([onShow.mock.calls.length, onHide.mock.calls.length]).toEqual([1, 1]);
});

test('one that asks for an answer stays, and keeps the back button from the screen behind', async () => {
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  const { rerender } = await render(modal({ visible: true, dismissible: false }), { wrapper });
  await pass(2000);
  await pressBeside();
  expect(listen.mock.lastCall?.[1]({ timeStamp: 0 } as never)).toBe(true);
  await pass(2000);
  expect(isThere()).toBe(true);
  await rerender(modal({ visible: false, dismissible: false }));
  await pass(2000);
  expect(isThere()).toBe(false);
});

test('the handle moves it, at once where that is asked for', async () => {
  const ref = createRef<ModalHandle>();
  await render(modal({ ref, animated: false }), { wrapper });
  expect(isThere()).toBe(false);
  await act(async () => ref.current?.show());
  await pass(0);
  expect(movingStyleOf(screen.getByText('Question').parent!).opacity).toBe(1);
  await act(async () => ref.current?.hide(false));
  await pass(32);
  expect(isThere()).toBe(true);
  await pass(2000);
  expect(isThere()).toBe(false);
});
