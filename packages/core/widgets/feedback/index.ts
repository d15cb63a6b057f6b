export { Feedback, type FeedbackHandle, type FeedbackProps } from './Feedback.tsx';
export type { FeedbackSubmission } from './FeedbackSubmission.ts';
export type { FeedbackSuggestions } from './FeedbackTitleCardsChips.tsx';
export { UserFeedback } from './UserFeedback.ts';
