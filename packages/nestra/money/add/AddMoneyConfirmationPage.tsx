import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { NestraFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { ConfirmationContainer } from '#confirmation/ConfirmationContainer.tsx';
import { ConfirmationScreenOperations } from '#confirmation/ConfirmationScreenOperations.tsx';
import type { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraRoute } from '#routes/useNestraRoute.ts';

/** Has the customer confirm money that goes into the vault. */
export const AddMoneyConfirmationPage = () => {
  const { params } = useNestraRoute<typeof NestraPaths.NESTRA_OPERATIONS_ADD_MONEY_CONFIRMATION>();
  const { isAccountingTransfer } = params.transferSimulationInformation;
  useFocusEffect(
    useCallback(() => {
      const { addMoneyConfirmationAccount, addMoneyConfirmationVault } = NestraFirebaseScreenEventsCreators;
      if (isAccountingTransfer) addMoneyConfirmationAccount();
      else addMoneyConfirmationVault();
    }, [isAccountingTransfer]),
  );
  return (
    <ConfirmationContainer>
      <ConfirmationScreenOperations {...params} isAdd />
    </ConfirmationContainer>
  );
};
