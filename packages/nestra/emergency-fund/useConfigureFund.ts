import { useSelectedAccountId } from '#components/useSelectedAccountId.ts';
import { NestraService } from '#service/NestraService.ts';
import { useCommit } from '#vault-changes/useCommit.ts';
import { useUpdateCurrentVault } from '#vault-changes/useUpdateCurrentVault.ts';

interface FundConfiguration {
  monthlyExpenses: number;
  multiplier: number;
  /** The fund is configured, and read again next. */
  onDone?: () => void;
  leave: () => void;
  /** Where the customer sees whether it is done; the dashboard unless told. */
  lookUp?: () => void;
}

/** Tells the service what the selected vault, the emergency fund, is to hold. */
export const useConfigureFund = () => {
  const accountId = useSelectedAccountId();
  const { commit, operationStatus } = useCommit();
  const updateVault = useUpdateCurrentVault();

  const configure = ({ monthlyExpenses, multiplier, onDone, leave, lookUp }: FundConfiguration) =>
    commit({
      send: () => NestraService.configureEmergencyFundOperation({ accountId, monthlyExpenses, multiplier }),
      settle: () => {
        onDone?.();
        return updateVault();
      },
      leave,
      lookUp,
    });
  return { configure, operationStatus };
};
