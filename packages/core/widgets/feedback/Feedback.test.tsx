/*
 * Plays whole conversations with the feedback drawer: rating, choosing, sending, thanks and
 * closing. `open` draws it, shows it and records in `told` the order in which its owner hears of
 * things. Time moves just through `pass`, so the tests depend on the durations of the drawer's
 * moves and of the thanks.
 */
import { inAurelle } from '@component-factory/components/testing';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Feedback, type FeedbackHandle, type FeedbackProps, UserFeedback } from './index.ts';

// Texts are their own keys, so the tests find them by key.
jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));
jest.mock('lottie-react-native', () => ({ __esModule: true, default: () => null }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const GOOD = 'shared.feedback.cards.good';
const BAD = 'shared.feedback.cards.bad';
const THANKS = 'shared.feedback.thankyou.title';

/** In steps: what follows from the end of a move comes with the next one. */
const pass = async (milliseconds: number) => {
  for (let passed = 0; passed < milliseconds; passed += 50) await act(() => jest.advanceTimersByTimeAsync(50));
};
const press = (text: string) => fireEvent.press(screen.getByText(text));

const open = async (props: Partial<FeedbackProps> = {}) => {
  const told: string[] = [];
  const tell = (name: string) => () => void told.push(name);
  const ref = createRef<FeedbackHandle>();
  await render(
    <Feedback
      ref={ref}
      feedbackSuggestions={{ usefulFeedbackChips: ['Quick', 'Clear'], uselessFeedbackChips: ['Slow'] }}
      onExpand={tell('expand')}
      onClose={tell('close')}
      onCloseEnd={tell('closed')}
      {...props}
    />,
    { wrapper: inAurelle },
  );
  const show = async () => {
    await act(async () => ref.current?.show());
    await pass(1000);
  };
  await show();
  return { told, show };
};

test('what was chosen is sent; then it says thanks and goes', async () => {
  const onPressSend = jest.fn(async () => undefined);
  const { told, show } = await open({ onPressSend });
  // The first rating expands the drawer. Going from bad to good empties the chips, so Slow is
  // gone; Clear is pressed twice and thus taken back, which leaves Quick.
  for (const text of [BAD, 'Slow', GOOD, 'Clear', 'Quick', 'Clear']) await press(text);
  await fireEvent.changeText(screen.getByLabelText('shared.feedback.input'), 'More of it');
  await pass(500);
  await press('shared.feedback.buttonSend');
  expect(onPressSend).toHaveBeenCalledWith({ rating: UserFeedback.GOOD, chipsPressed: ['Quick'], comment: 'More of it' });
  // The drawer needs 410 to sink before the thanks take the place of the question.
  await pass(600);
  expect(screen.queryByText(THANKS)).toBeTruthy();
  // The thanks stay for 2500 and closing takes 410, together 2910.
  await pass(3200);
  expect([screen.queryByText(THANKS), told]).toEqual([null, ['expand', 'close', 'closed']]);

  // The closed drawer has forgotten its answers, so the next rating is a first one again and
  // expands it.
  await show();
  expect(screen.queryByText('Quick')).toBeNull();
  await press(GOOD);
  expect(told.at(-1)).toBe('expand');
});

test('it can be sent again while the answer is awaited, and says thanks once', async () => {
  const onPressSend = jest.fn(() => new Promise((resolve) => setTimeout(resolve, 2000)));
  const { told } = await open({ onPressSend });
  await press(GOOD);
  // Sent at 0 and 1000, the answers come at 2000 and 3000. The first one ends the question, so the
  // second finds it over and starts no other thanks.
  for (let presses = 0; presses < 2; presses += 1) {
    await press('shared.feedback.buttonSend');
    await pass(1000);
  }
  expect(onPressSend).toHaveBeenCalledTimes(2);
  await pass(4000);
  expect([screen.queryByText(THANKS), told]).toEqual([null, ['expand', 'close', 'closed']]);
});

test('a failure leaves everything as it was', async () => {
  const { told } = await open({ onPressSend: () => Promise.reject(new Error('offline')) });
  for (const text of [GOOD, 'shared.feedback.buttonSend']) await press(text);
  await pass(4000);
  // The question is still there with no thanks, and the drawer hasn't begun to close.
  expect([screen.queryByText(GOOD) !== null, screen.queryByText(THANKS), told]).toEqual([true, null, ['expand']]);
});

test('an answer that comes after the drawer was closed and opened again changes nothing', async () => {
  const { told, show } = await open({ onPressSend: () => new Promise((resolve) => setTimeout(resolve, 4000)) });
  for (const text of [GOOD, 'shared.feedback.buttonSend']) await press(text);
  // An expanded drawer has no area to press beside it, so the cross is the one button of this
  // name.
  const cross = screen.getByRole('button', { name: 'Fechar' });
  // The second press comes while it is closing and must not tell the owner again.
  for (let presses = 0; presses < 2; presses += 1) await fireEvent.press(cross);
  await pass(600);
  expect(told).toEqual(['expand', 'close', 'closed']);
  await show();
  // By now the answer has come, but it belongs to the question that ended with the closing.
  await pass(4000);
  expect([screen.queryByText(GOOD) !== null, screen.queryByText(THANKS)]).toEqual([true, null]);
});
