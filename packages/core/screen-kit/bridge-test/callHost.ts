/*
 * Runs one host call and turns whatever comes of it into text. Plain answers are written out in
 * full, secret ones are reduced to their field names, and a thrown error becomes a failed outcome.
 */
import { isRecord } from '#utilities/isRecord.ts';
import type { HostCall } from './hostCalls.ts';

export type Outcome = { hasFailed: boolean; text: string };

const toText = (answer: unknown): string => {
  if (answer === undefined || answer === null) return '';
  return typeof answer === 'object' ? JSON.stringify(answer, undefined, 2) : String(answer as string | number | boolean);
};

const parse = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
};

/** Says that an answer came, and which fields it has. */
const withoutValues = (answer: unknown): string => {
  if (answer === undefined || answer === null || answer === '') return '';
  // Text may hold a JSON record: '{"biometricGuid":"a-token"}' gives "Answered with
  // biometricGuid", while 'a-token' does not parse and gives "Answered".
  const record = typeof answer === 'string' ? parse(answer) : answer;
  return isRecord(record) ? `Answered with ${Object.keys(record).join(', ')}` : 'Answered';
};

/** What came of a call, as the page shows it. */
export const callHost = async ({ method, isSecret }: HostCall): Promise<Outcome> => {
  try {
    // Awaiting takes plain values and promises alike, and brings a rejection into the same catch
    // as a throw.
    const answer = await method();
    return { hasFailed: false, text: isSecret ? withoutValues(answer) : toText(answer) };
  } catch (error) {
    return { hasFailed: true, text: error instanceof Error ? error.message || error.name : toText(error) };
  }
};
