export type { FeedbackSubmission } from './FeedbackSubmission.ts';
export { UserFeedback } from './UserFeedback.ts';
