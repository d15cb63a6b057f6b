import { fields, type Operation, type ServiceRequest } from '../operation.ts';
import { type Customer, findCustomer } from './Customer.ts';

/** One request of a customer's. */
export interface Visit {
  customer: Customer;
  /** Chooses the customer's language. */
  say: (pt: string, en: string) => string;
  data: ServiceRequest['data'];
  /** By hand or voice. */
  written: string;
}

/** A field that may be missing. */
export const textOf = (value: unknown): string => (typeof value === 'string' ? value : '');

/** Answers with the reply itself. */
export const reads =
  (read: (visit: Visit) => object): Operation =>
  ({ data }) => {
    const { metadata: session } = fields(data, { metadata: 'record' });
    const { alias } = fields(session, { alias: 'text' });
    const say: Visit['say'] = (pt, en) => (session.languageCode === 'EN' ? en : pt);
    return { data: read({ customer: findCustomer(alias), say, data, written: '' }) };
  };
