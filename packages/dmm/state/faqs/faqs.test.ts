import { stateAfter } from '#testing/stateAfter.ts';
import { DMMActions } from '../actions.ts';
import { getFrequentlyAskedQuestionsStructure, selectFaqsByContextId } from './selectors.ts';

const question = (idNumber: number, contextId: string) => ({
  idNumber,
  contextId,
  question: '',
  answer: '',
  answerHtml: '',
  structureId: '1',
  redirectActionType: 'None',
});

it('gives a screen its questions, also after a later read has failed', () => {
  const { fetchFrequentlyAskedQuestionsFailure, fetchFrequentlyAskedQuestionsSuccess } = DMMActions.faqs;
  const frequentAskQuestionsList = [question(1, 'agenda'), question(2, 'budgets'), question(3, 'agenda')];
  const state = stateAfter([
    fetchFrequentlyAskedQuestionsSuccess({ payload: { frequentAskQuestionsList } }),
    fetchFrequentlyAskedQuestionsFailure(),
  ]);
  expect(selectFaqsByContextId(state, { contextId: 'agenda' }).map(({ idNumber }) => idNumber)).toEqual([1, 3]);
  expect(getFrequentlyAskedQuestionsStructure(state)).toEqual([]);
});
