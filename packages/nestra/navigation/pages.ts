import type { Pages } from '@vantor/core/navigation';
import { accountsPages } from '#accounts/accountsPages.ts';
import { dashboardPages } from '#dashboard/dashboardPages.ts';
import { decideLaterPages } from '#decide-later/decideLaterPages.ts';
import { editGoalPages } from '#edit-goal/editGoalPages.ts';
import { emergencyFundPages } from '#emergency-fund/emergencyFundPages.ts';
import { faqsPages } from '#faqs/faqsPages.ts';
import { feedbackPages } from '#feedback/feedbackPages.ts';
import { moneyPages } from '#money/moneyPages.ts';
import { newGoalPages } from '#new-goal/newGoalPages.ts';
import { VisualizationProfile } from '#notices/VisualizationProfile.tsx';
import { onboardingPages } from '#onboarding/onboardingPages.ts';
import type { NestraParamList } from '#routes/NestraParamList.ts';
import type { NestraPaths } from '#routes/NestraPaths.ts';
import { rulesPages } from '#rules/rulesPages.ts';
import { termsPages } from '#terms/termsPages.ts';
import { transferDetailsPages } from '#transfer-details/transferDetailsPages.ts';
import { vaultPages } from '#vault/vaultPages.ts';

/** Also what customers under age see in the dashboard's place. */
type Shown = NestraParamList & { visualizationProfile: undefined };
/** The onboarding's stack isn't a page of its own. */
type All = Required<Pages<Omit<Shown, typeof NestraPaths.NESTRA_ONBOARDING_NAVIGATION>>>;

/** All pages of the flow: a record for each folder of them. */
export const pages: Pages<Shown> = {
  ...accountsPages,
  ...dashboardPages,
  ...decideLaterPages,
  ...editGoalPages,
  ...emergencyFundPages,
  ...faqsPages,
  ...feedbackPages,
  ...moneyPages,
  ...newGoalPages,
  ...onboardingPages,
  ...rulesPages,
  ...termsPages,
  ...transferDetailsPages,
  ...vaultPages,
  visualizationProfile: () => VisualizationProfile,
} satisfies All;
