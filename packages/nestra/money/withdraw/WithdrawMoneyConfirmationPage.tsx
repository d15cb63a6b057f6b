import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { NestraFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { ConfirmationContainer } from '#confirmation/ConfirmationContainer.tsx';
import { ConfirmationScreenOperations } from '#confirmation/ConfirmationScreenOperations.tsx';
import type { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraRoute } from '#routes/useNestraRoute.ts';

/** Has the customer confirm money that leaves the vault. */
export const WithdrawMoneyConfirmationPage = () => {
  const { params } = useNestraRoute<typeof NestraPaths.NESTRA_OPERATIONS_WITHDRAW_MONEY_CONFIRMATION>();
  const { isAccountingTransfer } = params.transferSimulationInformation;
  useFocusEffect(
    useCallback(() => {
      const { withdrawMoneyConfirmationToAccount, withdrawMoneyConfirmationToVault } = NestraFirebaseScreenEventsCreators;
      if (isAccountingTransfer) withdrawMoneyConfirmationToAccount();
      else withdrawMoneyConfirmationToVault();
    }, [isAccountingTransfer]),
  );
  return (
    <ConfirmationContainer>
      <ConfirmationScreenOperations {...params} isAdd={false} shouldUpdateVault />
    </ConfirmationContainer>
  );
};
