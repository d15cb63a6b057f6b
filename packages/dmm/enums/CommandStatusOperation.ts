import { CommandListenerOperation } from './CommandListenerOperation.ts';

export const CommandStatusOperation = CommandListenerOperation;
export type CommandStatusOperation = CommandListenerOperation;
