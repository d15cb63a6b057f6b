import { DmmPropertyType } from '#enums/DmmPropertyType.ts';
import type { OperationProperty } from '#state/transactions/OperationProperty.ts';

export type CycleProperty = Extract<OperationProperty, { type: 'TransactionCycle' }>;

/** The property tells which cycle a transaction is in. */
export const isCycleProperty = (property: OperationProperty): property is CycleProperty =>
  property.type === DmmPropertyType.TransactionCycle;
