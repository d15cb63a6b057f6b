import { refuse } from './Refusal.ts';
import type { Customer, Process } from './types.ts';

const lost = () => refuse('Volte a começar', 'Start again', 'NoProcessInCache');

/** What the customer has begun, if it is one of these. */
export const getProcess = ({ process }: Customer, operations: readonly Process['operation'][]): Process =>
  process && operations.includes(process.operation) ? process : lost();

/** What the customer has been shown, and confirms now. */
export const getSimulation = ({ simulated }: Process): NonNullable<Process['simulated']> => simulated ?? lost();
