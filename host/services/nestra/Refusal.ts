import type { Words } from '../words.ts';

/** What the customer is told when the bank doesn't do something; the flow goes on. */
export class Refusal extends Error {
  readonly code: string;
  readonly words: Words;

  constructor(code: string, words: Words) {
    super(words.en);
    this.code = code;
    this.words = words;
  }
}

export const refuse = (pt: string, en: string, code = 'ExecutionFailed'): never => {
  throw new Refusal(code, { pt, en });
};
