import { useSelector } from 'react-redux';
import { hasValidData } from '#accounts/hasValidData.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';

/** Where the welcome leads: to what blocks the customer, to the terms if there is nothing to choose or mend, else to the accounts. */
export const useWayOn = () => {
  const { navigate } = useNestraNavigation();
  const accounts = useSelector(({ appState }: NestraRootState) => appState.nestra.accounts);
  const blockingReason = useSelector(({ appState }: NestraRootState) => appState.nestra.initialInformation?.blockingReasons[0]);
  const [firstAccount] = accounts;
  const goOn = () => {
    if (blockingReason !== undefined) navigate(NestraPaths.NESTRA_BLOCKING_REASONS, { blockingReason });
    else if (accounts.length === 1 && hasValidData(firstAccount)) navigate(NestraPaths.NESTRA_TERMS_AND_CONDITIONS);
    else navigate(NestraPaths.NESTRA_VALIDATE_ACCOUNTS);
  };
  return { firstAccount, isKnown: blockingReason !== undefined || firstAccount?.personDataValidationStatus !== undefined, goOn };
};
