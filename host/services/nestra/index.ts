import type { Operations } from '../operation.ts';
import { customerOperations } from './operations/customer.ts';
import { goalOperations } from './operations/goals.ts';
import { helpOperations } from './operations/help.ts';
import { ruleOperations } from './operations/rules.ts';
import { transferOperations } from './operations/transfers.ts';
import { vaultOperations } from './operations/vaults.ts';

export const nestraOperations: Operations = {
  ...customerOperations,
  ...vaultOperations,
  ...goalOperations,
  ...transferOperations,
  ...ruleOperations,
  ...helpOperations,
};
