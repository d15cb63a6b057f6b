import type { InputFieldMessage } from '../types.ts';

/** What messages say, as far as they are texts. */
export const textOf = (messages: readonly InputFieldMessage[]): string | undefined =>
  messages.filter((message) => typeof message === 'string').join(' ') || undefined;
