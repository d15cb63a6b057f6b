import { type Answer, fields, isRecord, type Operation, ServiceError, type ServiceRequest } from '../operation.ts';
import { settleCommands } from './commands.ts';
import { type Customer, findCustomer } from './Customer.ts';
import type { Language } from '../words.ts';

export type Data = ServiceRequest['data'];

/** One request of a customer's. */
export interface Visit {
  customer: Customer;
  language: Language;
  /** As the customer's brand writes it. */
  currency: '€' | 'EUR';
  data: Data;
  /** The command that this starts ends in an error. */
  isToFail: boolean;
}

const isGiven = (value: unknown) => value !== undefined && value !== null;

const listOf = <Item>(value: unknown, name: string, isItem: (item: unknown) => item is Item): Item[] => {
  if (Array.isArray(value) && value.every(isItem)) return value;
  throw new ServiceError('MISSING_FIELD', `"${name}" must be a list of its kind`);
};
const isText = (value: unknown): value is string => typeof value === 'string';

export const texts = (data: Data, name: string): string[] => listOf(data[name], name, isText);
export const records = (data: Data, name: string): Data[] => listOf(data[name], name, isRecord);

/** Reads a field only when the request has it. */
export const optional = <Value>(data: Data, name: string, read: (data: Data, name: string) => Value): Value | undefined =>
  isGiven(data[name]) ? read(data, name) : undefined;
export const text = (data: Data, name: string): string => fields(data, { [name]: 'text' })[name] ?? '';
export const number = (data: Data, name: string): number => fields(data, { [name]: 'number' })[name] ?? 0;
export const flag = (data: Data, name: string): boolean => fields(data, { [name]: 'flag' })[name] ?? false;

/** The accounts to which the customer has limited the dashboard. */
export const accountFilter = ({ data }: Visit): string[] | undefined => optional(data, 'filterAccountIds', texts);

const visitOf = ({ data, isToFail = false }: ServiceRequest): Visit => {
  fields(data, { cis: 'number' });
  const { session } = fields({ session: data.zvlMetadata ?? data.metadata }, { session: 'record' });
  const customer = findCustomer(text(session, 'alias'));
  settleCommands(customer);
  const language = session.language === 'EN' ? 'en' : 'pt';
  return { customer, data, isToFail, language, currency: session.targetSystem === 'QX' ? 'EUR' : '€' };
};

/** Answers with a record of its own. */
export const reads =
  (read: (visit: Visit) => object): Operation =>
  (request) => ({ data: read(visitOf(request)), metadata: { success: true } });

/** Answers with a record under `payload`, as most operations do. */
export const readsPayload = (read: (visit: Visit) => object): Operation => reads((visit) => ({ payload: read(visit) }));

/** Makes a change at once. */
export const changes = (change: (visit: Visit) => object | void): Operation => reads((visit) => change(visit) ?? {});

/** Starts a command, or refuses it. */
export const starts = (start: (visit: Visit) => Answer): Operation =>
  Object.assign((request: ServiceRequest) => start(visitOf(request)), { isCommand: true } as const);
