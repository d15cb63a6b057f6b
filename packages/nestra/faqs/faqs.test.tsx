/*
 * Takes the FAQ page through a failed load, a retry and a change of topic. `openPage` answers
 * `GetFaqs` from a queue of replies, so the failure comes first and the retry gets the data.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { settle } from '@vantor/core/testing';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { openPage } from '#testing/openPage.tsx';
import { FaqsPage } from './FaqsPage.tsx';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));
beforeEach(() => {
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

/**
 * The question contains the topic without being equal to it, so an exact text query for `Rules`
 * doesn't match `About Rules?`.
 */
const faq = (topic: string) => ({ question: `About ${topic}?`, answer: topic, order: 0, topic });
const data = {
  topics: [
    { id: 'Rules', name: 'Rules' },
    { id: 'Moneybox', name: 'Money box' },
  ],
  faqs: [faq('Rules'), faq('Moneybox')],
};

test('questions that couldn’t be read can be asked for again, and open with their topic', async () => {
  // One reply is taken for each request: the first rejects, the second brings the data, and a
  // further one would get `{}`.
  const replies = [() => Promise.reject('Down'), () => ({ data })];
  const { navigate, asked } = await openPage({
    route: NestraPaths.NESTRA_FAQS,
    component: FaqsPage,
    params: { selectedFaqCategory: 'Moneybox' },
    answers: { GetFaqs: () => replies.shift()?.() ?? {} },
  });
  await act(() => settle());
  await fireEvent.press(screen.getByText('nestra.tryAgain'));
  await act(() => settle());
  expect(asked('GetFaqs')).toHaveLength(2);
  await fireEvent.press(screen.getByText('About Moneybox?'));
  expect(navigate).toHaveBeenCalledWith(NestraPaths.NESTRA_DETAIL_FAQ, { faqQA: faq('Moneybox') });
  await fireEvent.press(screen.getByText('Rules'));
  // Choosing the other topic must take the earlier question away, and the retry stays gone.
  expect([screen.queryByText('About Moneybox?'), screen.queryByText('nestra.tryAgain')]).toEqual([null, null]);
  expect(screen.getByText('About Rules?')).toBeTruthy();
});
