import type { Pages } from '@vantor/core/navigation';
import type { NestraParamList } from '#routes/NestraParamList.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { BlockingReasonsPage } from './BlockingReasonsPage.tsx';
import { StartPage } from './start/StartPage.tsx';
import { StoriesPage } from './stories/StoriesPage.tsx';

export const onboardingPages = {
  [NestraPaths.NESTRA_ONBOARDING_STORIES]: () => StoriesPage,
  [NestraPaths.NESTRA_ONBOARDING_START]: () => StartPage,
  [NestraPaths.NESTRA_BLOCKING_REASONS]: () => BlockingReasonsPage,
} satisfies Pages<NestraParamList>;
