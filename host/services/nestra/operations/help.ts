import type { Operations } from '../../operation.ts';
import type { Reply } from '../contracts.ts';
import { feedbackChips, topics } from '../data/questions.ts';
import { answers } from '../visit.ts';

export const helpOperations: Operations = {
  GetFaqs: answers('GetFaqs', ({ say }): Reply<'faqsReply'> => ({
    topics: topics.map(({ id, name }, order) => ({ id, name: say(name), order })),
    faqs: topics.flatMap(({ id, questions }) =>
      questions.map(({ question, answer }, order) => ({ question: say(question), answer: say(answer), order, topic: id })),
    ),
  })),

  GetFeedbackChips: answers('GetFeedbackChips', ({ say }): Reply<'feedbackChipsReply'> => ({
    usefulFeedbackChips: feedbackChips.useful.map(say),
    uselessFeedbackChips: feedbackChips.useless.map(say),
  })),

  sendfeedback: answers('sendfeedback', () => ({})),
};
