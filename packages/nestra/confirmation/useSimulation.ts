import { useHandler } from '@component-factory/base';
import { useFocusEffect } from '@react-navigation/native';
import { omit } from 'es-toolkit';
import { useCallback, useState } from 'react';
import { useDispatch } from 'react-redux';
import { TransferOperation } from '#enums/TransferOperation.ts';
import { NestraService } from '#service/NestraService.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import type { RuleSimulation, RuleTerms } from './types.ts';
import { useTransferContext } from './useTransferContext.ts';

const { DepositAndCreateGoal, ScheduleRecurringDeposit } = TransferOperation;

/** Asks what a new rule costs. Terms that change later are another rule's. */
export const useSimulation = (given: RuleTerms) => {
  const [terms] = useState(given);
  const { accountId, vaultId } = terms;
  const dispatch = useDispatch();
  const operation = vaultId === undefined ? DepositAndCreateGoal : ScheduleRecurringDeposit;
  const { ask, renew } = useTransferContext({ accountId, vaultId, operation });
  const [simulation, setSimulation] = useState<Omit<RuleSimulation, 'retry'>>({ hasFailed: false });

  const question = async () => {
    const { information } = await NestraService.getScheduleTransferSimulation(omit(terms, ['vaultId']));
    const isOfAnother = vaultId !== undefined && (information.creditVault?.id ?? vaultId) !== vaultId;
    if (isOfAnother) throw new Error('The simulation is of another vault');
    return information;
  };
  const simulate = useHandler(async () => {
    if (simulation.simulationInfo) return;
    try {
      const information = await ask(question);
      if (!information) return;
      const { commissions, creditVault } = information;
      if (creditVault) dispatch(NestraActions.updateVaultIdSelected(creditVault.id));
      setSimulation({ simulationInfo: { commissions }, hasFailed: false });
    } catch (error) {
      NestraService.handleError(error as Parameters<typeof NestraService.handleError>[0]);
      setSimulation({ hasFailed: true });
    }
  });
  useFocusEffect(useCallback(() => void simulate(), [simulate]));

  const retry = () => {
    setSimulation({ hasFailed: false });
    void simulate();
  };
  return {
    ...simulation,
    retry,
    /** Whether the service still holds the rule ready that the customer was shown. */
    renew: () => renew(question),
  };
};
