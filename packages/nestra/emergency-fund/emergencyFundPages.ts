import type { Pages } from '@vantor/core/navigation';
import type { NestraParamList } from '#routes/NestraParamList.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { ConfirmationPage } from './confirmation/ConfirmationPage.tsx';
import { EmergencyFundConfirmationRecurringTransferPage } from './confirmation/EmergencyFundConfirmationRecurringTransferPage.tsx';
import { EditEmergencyFundPage } from './edit/EditEmergencyFundPage.tsx';
import { SpendingDefinitionPage } from './expenses/SpendingDefinitionPage.tsx';
import { IncreaseFundPage } from './first-deposit/IncreaseFundPage.tsx';
import { MultiplierDefinitionPage } from './multiplier/MultiplierDefinitionPage.tsx';
import { OnboardingPage } from './onboarding/OnboardingPage.tsx';

export const emergencyFundPages = {
  [NestraPaths.NESTRA_EMERGENCY_FUND_ONBOARDING]: () => OnboardingPage,
  [NestraPaths.NESTRA_EMERGENCY_FUND_SPENDING_DEFINITION]: () => SpendingDefinitionPage,
  [NestraPaths.NESTRA_EMERGENCY_FUND_MULTIPLIER_DEFINITION]: () => MultiplierDefinitionPage,
  [NestraPaths.NESTRA_EMERGENCY_FUND_INCREASE_FUND]: () => IncreaseFundPage,
  [NestraPaths.NESTRA_EMERGENCY_FUND_CONFIRMATION]: () => ConfirmationPage,
  [NestraPaths.NESTRA_EMERGENCY_FUND_CONFIRMATION_RECURRING_TRANSFER]: () => EmergencyFundConfirmationRecurringTransferPage,
  [NestraPaths.NESTRA_EMERGENCY_FUND_EDIT]: () => EditEmergencyFundPage,
} satisfies Pages<NestraParamList>;
