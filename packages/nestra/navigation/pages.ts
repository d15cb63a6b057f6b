import type { Pages } from '@vantor/core/navigation';
import { accountsPages } from '#accounts/accountsPages.ts';
import { dashboardPages } from '#dashboard/dashboardPages.ts';
import { faqsPages } from '#faqs/faqsPages.ts';
import { feedbackPages } from '#feedback/feedbackPages.ts';
import { VisualizationProfile } from '#notices/VisualizationProfile.tsx';
import { onboardingPages } from '#onboarding/onboardingPages.ts';
import type { NestraParamList } from '#routes/NestraParamList.ts';
import { termsPages } from '#terms/termsPages.ts';

/** Also what customers under age see in the dashboard's place. */
type Shown = NestraParamList & { visualizationProfile: undefined };

/** All pages of the flow: a record for each folder of them. */
export const pages: Pages<Shown> = {
  ...accountsPages,
  ...dashboardPages,
  ...faqsPages,
  ...feedbackPages,
  ...onboardingPages,
  ...termsPages,
  visualizationProfile: () => VisualizationProfile,
};
