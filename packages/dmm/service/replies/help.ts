import type { DmmFaqEntry, DmmFaqStructureItem, GetFrequentlyAskedQuestionsResponse } from '#state/faqs/types.ts';
import { list, optional, payloadOf, record, text } from '../readers.ts';

export const faqsReply = payloadOf(
  record<GetFrequentlyAskedQuestionsResponse['payload']>({
    frequentAskQuestionsList: optional(list(record<DmmFaqEntry>({}))),
    frequentlyAskedQuestionsStructure: optional(list(record<DmmFaqStructureItem>({}))),
  }),
);

/** What the customer can pick when rating, after a good and after a bad mark. */
export interface FeedbackChips {
  usefulFeedbackChips?: string[];
  uselessFeedbackChips?: string[];
}

export const feedbackChipsReply = payloadOf(
  record<FeedbackChips>({ usefulFeedbackChips: optional(list(text)), uselessFeedbackChips: optional(list(text)) }),
);

/** The dashboard's card with a message of the bank's. */
export interface BanWidgetInfo {
  widgetId?: string;
  /** May hold "<b>" tags. */
  title?: string;
  redirect?: string;
}

export const banWidgetReply = record<BanWidgetInfo>({ widgetId: optional(text), title: optional(text), redirect: optional(text) });
