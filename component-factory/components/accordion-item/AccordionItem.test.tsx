/*
 * Checks that an item keeps three things in step: the state told to screen readers, the label in
 * its header and the presence of its body. Presses and a changed `expanded` both drive it, and
 * `told` records which of them reach `onChange`. Fake timers carry the height animation to its
 * end.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { inAurelle as wrapper } from '#testing/inTheme.tsx';
import { AccordionItem, type AccordionItemProps } from './index.ts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const told = jest.fn();
beforeEach(() => told.mockClear());

const item = (props: Partial<AccordionItemProps>) => (
  <AccordionItem
    header={{ startContent: { content: (isOpen) => <Text>{isOpen ? 'Less' : 'More'}</Text> } }}
    body={{ content: <Text>Answer</Text> }}
    onChange={told}
    {...props}
  />
);
/**
 * The body is taken away when the closing animation has finished, so a closed state can be read
 * only after this wait.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(400));
const stateOf = () => ({
  isTold: screen.getByRole('button').props.accessibilityState.expanded as boolean,
  label: screen.getByText(/Less|More/).props.children as string,
  body: screen.queryByText('Answer') !== null,
});
const OPEN = { isTold: true, label: 'Less', body: true };
const CLOSED = { isTold: false, label: 'More', body: false };

test('presses open and close it, and so does its owner', async () => {
  const { rerender } = await render(item({}), { wrapper });
  expect(stateOf()).toEqual(CLOSED);
  await fireEvent.press(screen.getByRole('button'));
  await settle();
  expect(stateOf()).toEqual(OPEN);
  await fireEvent.press(screen.getByRole('button'));
  await settle();
  expect(stateOf()).toEqual(CLOSED);
  expect(told.mock.calls).toEqual([[true], [false]]);

  // The item was closed by a press while `expanded` stayed false; the change to true opens it, and
  // the owner isn't told of its own change.
  await rerender(item({ expanded: true }));
  await settle();
  expect(stateOf()).toEqual(OPEN);
  expect(told).toHaveBeenCalledTimes(2);
});

test('one that is left to its owner only tells of presses', async () => {
  const onPress = jest.fn();
  // `onPress` keeps the header a button although presses no longer open or close it.
  await render(item({ disableOnPress: true, expanded: true, onPress }), { wrapper });
  await fireEvent.press(screen.getByRole('button'));
  await settle();
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(told).not.toHaveBeenCalled();
  expect(stateOf()).toEqual(OPEN);
});
