import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { EventFrequency } from '#enums/EventFrequency.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import { openPage } from '#testing/openPage.tsx';
import { FaqsSearchPage } from './FaqsSearchPage.tsx';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key, i18n: { language: 'en' } }) }));
beforeEach(() => {
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

const entry = (idNumber: number, question: string, structureId: string | string[], redirectActionType = 'None') => ({
  idNumber,
  question,
  structureId,
  redirectActionType,
  answer: '',
  answerHtml: '',
  contextId: '',
});
const questions = [
  entry(1, 'Posso dividir um orçamento?', '1,12'),
  entry(2, 'Onde vejo as subscrições?', ['2'], 'Subscriptions'),
  entry(3, 'O que é um ciclo?', '12'),
];
const [budget, subscriptions, cycle] = questions.map(({ question }) => question) as [string, string, string];
const topics = ['1', '2', '12', '3'].map((id) => ({ id, description: `Topic ${id}` }));
const payload = { frequentAskQuestionsList: questions, frequentlyAskedQuestionsStructure: topics };

const { fetchFrequentlyAskedQuestionsFailure, fetchFrequentlyAskedQuestionsSuccess } = DMMActions.faqs;
const faqs = { route: DMMPaths.DMM_SETTINGS_FAQS, component: FaqsSearchPage } as const;
const openWithQuestions = () => openPage({ ...faqs, actions: [fetchFrequentlyAskedQuestionsSuccess({ payload })] });

const press = (text: string) => fireEvent.press(screen.getByText(text));
const search = (text: string) => fireEvent.changeText(screen.getByLabelText('DMM.faqs.searchField'), text);
const shown = () => questions.flatMap(({ question }) => (screen.queryByText(question) ? question : []));

test('questions that couldn’t be read are asked for again when the page opens', async () => {
  const replies = [() => Promise.reject('Down'), () => ({ data: { payload } })];
  const answers = { GetFrequentlyAskedQuestions: () => replies.shift()?.() ?? {} };
  const first = await openPage({ ...faqs, answers, actions: [fetchFrequentlyAskedQuestionsFailure()] });
  await waitFor(() => screen.getByText('DMM.faqs.alert'));
  await first.unmount();
  await openPage({ ...faqs, answers, actions: [fetchFrequentlyAskedQuestionsFailure()] });
  await waitFor(() => expect(shown()).toHaveLength(3));
  expect(screen.queryByText('DMM.faqs.alert')).toBeNull();
});

test('a search and a topic narrow the questions together; when none is left, that is said', async () => {
  await openWithQuestions();
  await search('  ORCAMENTO ');
  await waitFor(() => expect(shown()).toEqual([budget]));
  await press('Topic 2');
  expect(shown()).toEqual([]);
  screen.getByText('DMM.faqs.emptyStateTitle');
  await search('');
  await waitFor(() => expect(shown()).toEqual([subscriptions]));
  await press('Topic 1');
  expect(shown()).toEqual([budget]);
  await press('Topic 12');
  expect(shown()).toEqual([budget, cycle]);
  await press('DMM.faqs.firstFilter');
  expect(shown()).toHaveLength(3);
});

test('one answer is open at a time, and none in another list', async () => {
  await openWithQuestions();
  const open = () => screen.getAllByRole('button', { expanded: true }).length;
  await press(budget);
  await press(cycle);
  expect(open()).toBe(1);
  await press('Topic 12');
  expect(screen.queryAllByRole('button', { expanded: true })).toEqual([]);
});

const { fetchSubscriptionsSuccess } = DMMActions.global;
const gym = { clientSubscriptionId: 'gym', name: 'Gym', amount: 9, frequency: EventFrequency.Monthly };
test.each([
  ['are on their way', [], DMMPaths.DMM_SUBSCRIPTIONS_LIST],
  ['are there', [fetchSubscriptionsSuccess({ payload: { subscriptions: [gym] } })], DMMPaths.DMM_SUBSCRIPTIONS_LIST],
  ['don’t exist', [fetchSubscriptionsSuccess({ payload: { subscriptions: [] } })], DMMPaths.DMM_SUBSCRIPTION_EMPTY_STATE],
])('an answer leads to the subscriptions when they %s', async (_case, actions, route) => {
  const { navigate } = await openPage({
    ...faqs,
    actions: [fetchFrequentlyAskedQuestionsSuccess({ payload }), ...actions],
    navigation: { canOpen: () => true },
  });
  await press(subscriptions);
  await press('DMM.faqs.subscriptions');
  expect(navigate.mock.calls).toEqual([[route]]);
});
