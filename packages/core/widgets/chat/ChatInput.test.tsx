import { inAurelle as wrapper } from '@component-factory/components/testing';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { ChatInput, type ChatInputHandle, type ChatInputProps } from './index.ts';

beforeEach(() => {
  jest.useFakeTimers();
  onChange.mockClear();
});
afterEach(() => jest.useRealTimers());

const onChange = jest.fn<void, [string]>();
const ref = createRef<ChatInputHandle>();
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const type = (text: string) => fireEvent.changeText(screen.getByTestId('field'), text);
const field = (props?: ChatInputProps) => <ChatInput testID="field" ref={ref} debounce={100} onChange={onChange} {...props} />;

test('a text is reported once, when it has rested, but can be read at any time', async () => {
  await render(field(), { wrapper });
  for (const text of ['c', 'ca', 'cat']) {
    await type(text);
    await pass(90);
  }
  expect(ref.current?.getValue()).toBe('cat');
  expect(onChange).not.toHaveBeenCalled();
  await pass(10);
  expect(onChange.mock.calls).toEqual([['cat']]);
});

test('an emptied field says so', async () => {
  await render(field({ value: 'Hello' }), { wrapper });
  await pass(200);
  expect(onChange).not.toHaveBeenCalled();
  await act(() => ref.current?.clear());
  expect(ref.current?.getValue()).toBe('');
  await pass(100);
  expect(onChange.mock.calls).toEqual([['']]);
});

test('a text that the screen sets takes the place of what was typed, and isn’t reported', async () => {
  const { rerender } = await render(field(), { wrapper });
  await type('typed');
  await rerender(field({ value: 'set' }));
  await pass(200);
  expect(screen.getByTestId('field').props.value).toBe('set');
  expect(onChange).not.toHaveBeenCalled();
});
