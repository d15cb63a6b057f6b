import type { UserFeedback } from './UserFeedback.ts';

/** What a customer sends with the feedback drawer. */
export type FeedbackSubmission = {
  rating: UserFeedback;
  /** The suggestions that were chosen, in that order. */
  chipsPressed: string[];
  comment?: string;
};
