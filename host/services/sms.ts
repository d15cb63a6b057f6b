import { randomInt } from 'es-toolkit';
import type { Words } from './words.ts';

/** What customers haven't received yet, by alias. */
const inboxes = new Map<string, string[]>();

/** Sends a fresh code to the customer's phone. */
export const sendCode = (alias: string, say: (words: Words) => string): void => {
  const code = randomInt(1_000_000, 10_000_000);
  const text = say({ pt: `O seu código de autorização: ${code}`, en: `Your authorization code: ${code}` });
  inboxes.set(alias, [...(inboxes.get(alias) ?? []), text]);
};

/** Each message comes once. */
export const receiveSms = (alias: string): string[] => {
  const messages = inboxes.get(alias) ?? [];
  inboxes.delete(alias);
  return messages;
};
