import { id, listOf, record } from '@vantor/core/answers';
import * as v from 'valibot';
import { otherId, text } from './fields.ts';

const question = record({
  idNumber: v.number(),
  question: v.string(),
  answer: v.string(),
  /** The answer with its bold parts marked up. */
  answerHtml: v.string(),
  /** The screen that the question belongs to. */
  contextId: v.string(),
  /** Contains the id of each of its topics, as text. */
  structureId: v.union([v.string(), v.array(v.string())]),
  /** "None", or the screen that the answer leads to. */
  redirectActionType: v.string(),
});
export type DmmFaqEntry = v.InferOutput<typeof question>;

const topic = record({ id, description: v.string() });
export type DmmFaqStructureItem = v.InferOutput<typeof topic>;

export const faqsReply = record({
  payload: record({
    frequentAskQuestionsList: v.optional(listOf(question)),
    frequentlyAskedQuestionsStructure: v.optional(listOf(topic)),
  }),
});
export type GetFrequentlyAskedQuestionsResponse = v.InferOutput<typeof faqsReply>;

const chips = v.optional(listOf(v.string()));
/** What the customer can pick when rating, after a good and after a bad mark. */
export const feedbackChipsReply = record({ payload: record({ usefulFeedbackChips: chips, uselessFeedbackChips: chips }) });

/** The dashboard's card with a message of the bank's. */
export const banWidgetReply = record({
  widgetId: otherId,
  /** May hold "<b>" tags. */
  title: text,
  redirect: text,
});
export type BanWidgetInfo = v.InferOutput<typeof banWidgetReply>;
