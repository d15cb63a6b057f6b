import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { ConfirmationContainer } from '#confirmation/ConfirmationContainer.tsx';
import { ConfirmationScreenOperations } from '#confirmation/ConfirmationScreenOperations.tsx';
import { VaultType } from '#enums/VaultType.ts';
import { useQuitModal } from '#navigation/useQuitModal.ts';
import { VaultFactory } from '#records/VaultFactory.ts';
import type { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraRoute } from '#routes/useNestraRoute.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { selectSelectedAccount } from '#state/selectors.ts';

/** The service has no id for it yet. */
const TO_COME = { id: 0, balance: 0, type: VaultType.GenericVault, isGoal: true, recurringScheduleTransfers: [] };

/** Has the customer confirm money that is put aside once; it creates its goal. */
export const DecideLaterConfirmationTransferPage = () => {
  const { t } = useTranslation();
  const { name, category, transferInformation } = useNestraRoute<typeof NestraPaths.NESTRA_DECIDE_LATER_CONFIRMATION_TRANSFER>().params;
  const nestra = useSelector(({ appState }: NestraRootState) => appState.nestra);
  const source = useSelector(selectSelectedAccount);
  const [[destination]] = useState(() =>
    VaultFactory.createVaults(nestra, nestra.accountSelectedId, [{ ...TO_COME, customName: name, category }]),
  );
  const askToQuit = useQuitModal({ quit: t('nestra.rules.closeSchedulePlan.quit'), back: t('nestra.rules.closeSchedulePlan.back') });
  return (
    <ConfirmationContainer>
      {source && destination && (
        <ConfirmationScreenOperations
          isAdd
          source={source}
          destination={destination}
          transferSimulationInformation={transferInformation}
          newVaultProps={{ name, category }}
          shouldUpdateVault
          handleOnPressClose={askToQuit}
        />
      )}
    </ConfirmationContainer>
  );
};
