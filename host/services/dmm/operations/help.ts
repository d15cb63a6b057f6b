import { fields, type Operations } from '../../operation.ts';
import type { DmmFaqEntry } from '../contracts.ts';
import { feedbackChips, questions, topics } from '../data/questions.ts';
import { changes, readsPayload, texts } from '../visit.ts';

export const helpOperations: Operations = {
  GetFrequentlyAskedQuestions: readsPayload(({ language }) => ({
    frequentAskQuestionsList: questions.map(({ topic, question, answer, redirect = 'None', context = 'General' }, index): DmmFaqEntry => ({
      idNumber: index + 1,
      question: question[language],
      answer: answer[language].replaceAll(/<\/?b>/g, ''),
      answerHtml: answer[language],
      contextId: context,
      structureId: [String(topic)],
      redirectActionType: redirect,
    })),
    frequentlyAskedQuestionsStructure: topics.map((topic, index) => ({ id: index + 1, description: topic[language] })),
  })),

  GetFeedbackChips: readsPayload(({ language }) => ({
    usefulFeedbackChips: feedbackChips.useful.map((words) => words[language]),
    uselessFeedbackChips: feedbackChips.useless.map((words) => words[language]),
  })),

  SendFeedback: changes(({ data }) => {
    texts(data, 'chips');
    fields(data, { comment: 'text', rating: 'number', appVersion: 'text', infrastructure: 'text', softId: 'text' });
  }),
};
