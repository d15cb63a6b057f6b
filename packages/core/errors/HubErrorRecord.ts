import { isRecord } from '#utilities/isRecord.ts';
import { maskSecrets } from './secrets.ts';

/** What is told of an error, to the customer's screen and to the log. */
export interface HubErrorRecord {
  name?: string;
  message?: string;
  stack?: string;
  /** Where it happened, when the context doesn't say. */
  componentName?: string;
  /** The service's code. */
  code?: string;
}

const FIELDS = ['name', 'message', 'stack', 'componentName', 'code'] as const;

/** Whatever was thrown, as a record that may be told. Only these fields are taken: an error may hold its whole request. */
export const toErrorRecord = (error: unknown): HubErrorRecord => {
  if (typeof error === 'string') return { message: maskSecrets(error) };
  if (!isRecord(error)) return {};
  const texts = FIELDS.map((field) => [field, error[field]] as const);
  return Object.fromEntries(texts.flatMap(([field, text]) => (typeof text === 'string' ? [[field, maskSecrets(text)]] : [])));
};
