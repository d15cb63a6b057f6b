import type { Pages } from '@vantor/core/navigation';
import type { DmmParamList } from '#navigation/DmmParamList.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { FaqsSearchPage } from './faqs/FaqsSearchPage.tsx';
import { FeedbackPage } from './feedback/FeedbackPage.tsx';

export const helpPages = {
  [DMMPaths.DMM_FEEDBACK]: () => FeedbackPage,
  [DMMPaths.DMM_SETTINGS_FAQS]: () => FaqsSearchPage,
} satisfies Pages<DmmParamList>;
