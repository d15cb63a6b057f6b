import { act, fireEvent, screen } from '@testing-library/react-native';
import { UserActions } from '@vantor/core/state';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { openPage } from '#testing/openPage.tsx';
import { dashboardLoaded } from '#testing/stateAfter.ts';
import { FeedbackPage } from './FeedbackPage.tsx';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));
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
  for (let passed = 0; passed < milliseconds; passed += 50) await act(() => jest.advanceTimersByTimeAsync(50));
};
const press = async (text: string) => {
  await fireEvent.press(screen.getByText(text));
  await pass(1000);
};

const app = { appVersion: '7.1', targetInfrastructure: 'cloud', softId: 'soft' };
const open = async (userInfo: object, sendFeedback: () => object | Promise<object> = () => ({ data: {} }), rateDmm = true) => {
  const page = await openPage({
    route: DMMPaths.DMM_FEEDBACK,
    component: FeedbackPage,
    actions: [dashboardLoaded({ rateDmm }), UserActions.updateUserInfo({ alias: 'ana', ...userInfo })],
    answers: { GetFeedbackChips: () => ({ data: { payload: { usefulFeedbackChips: ['Quick'] } } }), SendFeedback: sendFeedback },
  });
  await pass(1000);
  return page;
};

test('a rating that couldn’t be sent is told and stays; it is sent once, and then the page closes', async () => {
  const replies = [() => Promise.reject('Down'), () => ({ data: {} })];
  const { asked, goBack } = await open(app, () => replies.shift()?.() ?? {});
  for (const text of ['shared.feedback.cards.good', 'Quick', 'shared.feedback.buttonSend', 'DMM.errorModal.feedback.button']) {
    await press(text);
  }
  expect(goBack).not.toHaveBeenCalled();
  const button = screen.getByText('shared.feedback.buttonSend');
  await fireEvent.press(button);
  await fireEvent.press(button);
  await pass(5000);
  expect(goBack).toHaveBeenCalledTimes(1);
  const sent = asked('SendFeedback').map(({ data }) => data);
  expect(sent).toHaveLength(2);
  expect(sent[1]).toMatchObject({ chips: ['Quick'], comment: '', rating: 5, appVersion: '7.1', infrastructure: 'cloud', softId: 'soft' });
});

test('without a word on the app that it comes from, nothing is sent', async () => {
  const { asked } = await open({ ...app, softId: '' });
  await press('shared.feedback.cards.bad');
  await press('shared.feedback.buttonSend');
  expect(screen.getByText('DMM.errorModal.feedback.title')).toBeTruthy();
  expect(asked('SendFeedback')).toEqual([]);
});

test('it closes at once when the bank doesn’t ask', async () => {
  const { goBack, asked } = await open(app, undefined, false);
  expect(goBack).toHaveBeenCalledTimes(1);
  expect([screen.queryByText('DMM.feedback.title'), asked('GetFeedbackChips')]).toEqual([null, []]);
});
