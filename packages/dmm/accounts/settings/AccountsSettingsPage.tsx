import { ContainerWhiteGrow } from '@vantor/core/screen-kit';
import { AccountsEditingContextProvider } from '../editing/AccountsEditingContext.tsx';
import { AccountsSettingsContent } from './AccountsSettingsContent.tsx';

/** Changes which accounts are analysed. */
export const AccountsSettingsPage = () => (
  <ContainerWhiteGrow>
    <AccountsEditingContextProvider>
      <AccountsSettingsContent />
    </AccountsEditingContextProvider>
  </ContainerWhiteGrow>
);
