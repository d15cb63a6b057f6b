export type { LogEntry } from './LogEntry.ts';
export { Logger } from './Logger.ts';
