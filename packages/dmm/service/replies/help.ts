import { id, listOf, rawId, record } from '@vantor/core/answers';
import { given } from '@vantor/core/utilities';
import * as v from 'valibot';
import { label, otherId, text } from './fields.ts';

const question = record({
  idNumber: rawId,
  question: v.string(),
  answer: label,
  /** The answer with its bold parts marked up. */
  answerHtml: label,
  /** The screen that the question belongs to. */
  contextId: otherId,
  /** Contains the id of each of its topics, as text. */
  structureId: given(v.union([id, v.array(id)]), ''),
  /** "None", or the screen that the answer leads to. */
  redirectActionType: given(v.string(), 'None'),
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
