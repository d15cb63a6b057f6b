import { ContainerWhiteGrowSafeAreaView } from '@vantor/core/screen-kit';
import { AccountsEditingContextProvider } from '../editing/AccountsEditingContext.tsx';
import { AccountsSettingsContent } from './AccountsSettingsContent.tsx';

/** Changes which accounts are analysed. */
export const AccountsSettingsPage = () => (
  <ContainerWhiteGrowSafeAreaView>
    <AccountsEditingContextProvider>
      <AccountsSettingsContent />
    </AccountsEditingContextProvider>
  </ContainerWhiteGrowSafeAreaView>
);
