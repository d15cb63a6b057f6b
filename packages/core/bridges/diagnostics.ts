import { Environment } from '#config/Environment.ts';
import { toErrorRecord } from '#errors/HubErrorRecord.ts';

/** An error's own words; the record behind them may hold what belongs in no log. */
export const errorText = (error: unknown): string => {
  const { name, message } = toErrorRecord(error);
  return [name, message].filter(Boolean).join(': ') || typeof error;
};

/** A line on the development console; quiet in debug mode, where the host is expected to be missing. */
export const diagnose = (...line: unknown[]): void => {
  if (!Environment.RN_DEBUG) console.log(...line);
};

/** Calls the host; a call that fails at once is told on the console and answers nothing. */
export const attempt = <T>(line: string, call: () => T): T | undefined => {
  try {
    return call();
  } catch (error) {
    diagnose(line, errorText(error));
    return undefined;
  }
};

/** Waits for the host; a failure at once or later is told on the console and goes on to the caller. */
export const awaited = async <T>(line: string, call: () => Promise<T> | undefined): Promise<T | undefined> => {
  try {
    return await call();
  } catch (error) {
    diagnose(line, errorText(error));
    throw error;
  }
};
