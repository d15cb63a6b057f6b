/*
 * Maps the feedback route to a function that returns its page, checked against the navigation
 * types.
 */
import type { Pages } from '@vantor/core/navigation';
import type { NestraParamList } from '#routes/NestraParamList.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { FeedbackPage } from './FeedbackPage.tsx';

export const feedbackPages = {
  [NestraPaths.NESTRA_FEEDBACK]: () => FeedbackPage,
} satisfies Pages<NestraParamList>;
