/*
 * Maps the two FAQ routes to functions that return their pages; `satisfies` checks the map and
 * keeps its exact type.
 */
import type { Pages } from '@vantor/core/navigation';
import type { NestraParamList } from '#routes/NestraParamList.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { DetailFaqPage } from './DetailFaqPage.tsx';
import { FaqsPage } from './FaqsPage.tsx';

export const faqsPages = {
  [NestraPaths.NESTRA_FAQS]: () => FaqsPage,
  [NestraPaths.NESTRA_DETAIL_FAQ]: () => DetailFaqPage,
} satisfies Pages<NestraParamList>;
