import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { TransferOperation } from '#enums/TransferOperation.ts';
import { NestraService } from '#service/NestraService.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import type { RuleTerms } from './types.ts';
import { usePreparation } from './usePreparation.ts';

const { DepositAndCreateGoal, ScheduleRecurringDeposit } = TransferOperation;

const simulateRule = ({ accountId, vaultId, ...terms }: RuleTerms) =>
  NestraService.prepare(async () => {
    const operation = vaultId === undefined ? DepositAndCreateGoal : ScheduleRecurringDeposit;
    await NestraService.initTransferContextOperation({ accountId, vaultId, operation });
    const { information } = await NestraService.getScheduleTransferSimulation({ accountId, ...terms });
    const isOfAnother = vaultId !== undefined && (information.creditVault?.id ?? vaultId) !== vaultId;
    if (isOfAnother) throw new Error('The simulation is of another vault');
    return information;
  });

/** Asks what a new rule costs. Terms that change later are another rule's. */
export const useSimulation = (given: RuleTerms) => {
  const [terms] = useState(given);
  const dispatch = useDispatch();
  const simulation = usePreparation(() => simulateRule(terms), undefined);
  const vaultId = simulation.simulationInfo?.creditVault?.id;
  useEffect(() => {
    if (vaultId !== undefined) dispatch(NestraActions.updateVaultIdSelected(vaultId));
  }, [dispatch, vaultId]);
  return simulation;
};
