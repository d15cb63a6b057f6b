/*
 * Sends the same rating twice, with a failure first and a success second, and checks when the page
 * closes. The replies come from a queue, while fake timers let the test move through animations
 * and delays by hand. The store is filled before the page opens, because the request takes the
 * account and the app's details from there.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { UserActions } from '@vantor/core/state';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { openPage } from '#testing/openPage.tsx';
import { FeedbackPage } from './FeedbackPage.tsx';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));
// The animation is replaced by a component that renders nothing; `__esModule` makes the default
// import find it.
jest.mock('lottie-react-native', () => ({ __esModule: true, default: () => null }));
beforeEach(() => {
  jest.useFakeTimers();
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

/** In steps: what follows from the end of a move comes with the next one. */
const pass = async (milliseconds: number) => {
  // For example, `pass(1000)` makes 20 steps of 50 ms, each in its own `act`, so React renders
  // between them.
  for (let passed = 0; passed < milliseconds; passed += 50) await act(() => jest.advanceTimersByTimeAsync(50));
};

test('a rating that couldn’t be sent is told and stays; once it is sent, the page closes', async () => {
  const replies = [() => Promise.reject('Down'), () => ({ data: {} })];
  const { asked, goBack } = await openPage({
    route: NestraPaths.NESTRA_FEEDBACK,
    component: FeedbackPage,
    actions: [
      NestraActions.updateAccountIdSelected(4),
      UserActions.updateUserInfo({ alias: 'ana', appVersion: '7.1', targetInfrastructure: 'cloud' }),
    ],
    answers: {
      GetFeedbackChips: () => ({ data: { usefulFeedbackChips: ['Quick'] } }),
      sendfeedback: () => replies.shift()?.() ?? {},
    },
  });
  await pass(1000);
  await fireEvent.press(screen.getByText('shared.feedback.cards.good'));
  await fireEvent.press(screen.getByText('Quick'));
  await fireEvent.press(screen.getByText('shared.feedback.buttonSend'));
  await pass(1000);
  // Dismisses the error message. The next press sends without choosing the rating or chip again,
  // which shows that both were kept.
  await fireEvent.press(screen.getByText('nestra.okButton'));
  await pass(1000);
  await fireEvent.press(screen.getByText('shared.feedback.buttonSend'));
  await pass(1000);
  expect(goBack).not.toHaveBeenCalled();
  // A second after the successful sending the page is still open, and it must have closed once
  // within these five further seconds.
  await pass(5000);
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(asked('sendfeedback')[1]?.data).toMatchObject({
    accountId: 4,
    selectedFeedbackChips: ['Quick'],
    comment: '',
    rating: 5,
    appVersion: '7.1',
    infrastructure: 'cloud',
  });
});
