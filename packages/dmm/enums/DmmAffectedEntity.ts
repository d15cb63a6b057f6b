/** What a command changes. */
export const DmmAffectedEntity = {
  CycleId: 'CycleId',
  TransactionId: 'TransactionId',
} as const;
export type DmmAffectedEntity = (typeof DmmAffectedEntity)[keyof typeof DmmAffectedEntity];
