import { ComposedElement } from '@component-factory/components';
import { Check, Exclamation } from '@component-factory/icons/aurelle';
import { VaultType } from '#enums/VaultType.ts';
import type { Vault } from '#records/types.ts';

/** Marks a goal that was reached, or whose date has passed. */
export const GoalStateIcon = ({ type, goalInformation: goal }: Pick<Vault, 'type' | 'goalInformation'>) => {
  if (type !== VaultType.GenericVault || !(goal?.goalCompleted || goal?.targetDateOutDated)) return null;
  const [source, bg] = goal.goalCompleted ? ([Check.Fill, 'color_02.100'] as const) : ([Exclamation.Fill, 'color_04.100'] as const);
  return <ComposedElement mode="inner" size="xSmall" icon={{ source }} fill="color_01.50" sx={{ bg }} />;
};
