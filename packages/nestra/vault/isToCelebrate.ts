import type { Vault } from '#records/types.ts';

/** Whether the vault's goal was just reached, and the customer hasn't seen it. Once its money is out again, there is nothing to celebrate. */
export const isToCelebrate = (vault?: Vault): boolean =>
  vault?.goalInformation?.showGoalCompletedAnimation === true && !vault.isCelebrated && vault.balance > 0;
