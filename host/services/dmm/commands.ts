import type { Answer } from '../operation.ts';
import type { CommandStageStatus, SideEffectOperation } from './contracts.ts';
import type { Customer } from './Customer.ts';

interface Outcome {
  /** Of the items that the command was sent for; all when absent. */
  completedUnits?: number;
  sideEffectOperations?: SideEffectOperation[];
}

export interface Command {
  acceptedAt: number;
  requestedUnits: number;
  isToFail: boolean;
  run: () => Outcome;
  /** What came of it, once it has ended. */
  result?: 'failed' | Outcome;
}

const WAITING = 700;
const DURATION = 2500;

/** Takes a change that is carried out some seconds later. */
export const accept = (
  { customer, isToFail }: { customer: Customer; isToFail: boolean },
  run: Command['run'],
  requestedUnits = 1,
): Answer => {
  if (customer.commandsEnd === 'refused') return refusal;
  const correlationId = crypto.randomUUID();
  customer.commands.set(correlationId, { acceptedAt: Date.now(), requestedUnits, isToFail, run });
  return { data: {}, metadata: { success: true, correlationId } };
};

/** The service takes the request but not the change. */
export const refusal: Answer = { data: {}, metadata: { success: false } };

const carryOut = ({ isToFail, run }: Command): Command['result'] => {
  const outcome = isToFail ? undefined : run();
  return outcome && outcome.completedUnits !== 0 ? outcome : 'failed';
};

/** Carries out what is due, whether or not anyone has asked how far it is. */
export const settleCommands = ({ commands, commandsEnd }: Customer): void => {
  if (commandsEnd === 'endless') return;
  for (const command of commands.values()) {
    if (!command.result && Date.now() - command.acceptedAt >= DURATION) command.result = carryOut(command);
  }
};

export const stageOf = ({ commands }: Customer, correlationId: string): CommandStageStatus => {
  const command = commands.get(correlationId);
  if (!command) return { correlationId, status: 'Error' };
  const { acceptedAt, requestedUnits, result } = command;
  const elapsed = Date.now() - acceptedAt;
  if (result === 'failed') return { correlationId, status: 'Error', requestedUnits, completedUnits: 0 };
  if (result) return { correlationId, status: 'Done', requestedUnits, completedUnits: result.completedUnits ?? requestedUnits };
  if (elapsed < WAITING) return { correlationId, status: 'Pending', requestedUnits, completedUnits: 0 };
  return {
    correlationId,
    status: 'Ongoing',
    requestedUnits,
    completedUnits: Math.floor(requestedUnits * Math.min(elapsed / DURATION, 0.9)),
  };
};

export const sideEffectsOf = ({ commands }: Customer, correlationId: string): SideEffectOperation[] => {
  const result = commands.get(correlationId)?.result;
  return (result && result !== 'failed' && result.sideEffectOperations) || [];
};
