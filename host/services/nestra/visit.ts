import * as v from 'valibot';
import { nestraRequests } from '@vantor/nestra/service/requests.ts';
import type { Words } from '../words.ts';
import { type Answer, fields, type Operation, ServiceError, type ServiceRequest } from '../operation.ts';
import { inSecondBrand } from './data/inSecondBrand.ts';
import { findCustomer } from './findCustomer.ts';
import { Refusal } from './Refusal.ts';
import type { Customer } from './types.ts';

/** One request of a customer's. */
export interface Visit<Data = unknown> {
  customer: Customer;
  data: Data;
  pagination: ServiceRequest['pagination'];
  /** Says a text in the customer's language and in the brand's words. */
  say: (words: Words) => string;
  /** The limit of goals belongs to the second brand. */
  isSecondBrand: boolean;
}

type Name = keyof typeof nestraRequests;
type VisitFor<Asked extends Name> = Visit<v.InferOutput<(typeof nestraRequests)[Asked]>>;

/** Answers with an envelope of its own. */
export const answersWhole =
  <Asked extends Name>(name: Asked, answer: (visit: VisitFor<Asked>) => Answer): Operation =>
  ({ data, pagination }) => {
    const { metadata: session } = fields(data, { metadata: 'record' });
    const { alias } = fields(session, { alias: 'text' });
    const request = v.safeParse(nestraRequests[name], data);
    if (!request.success) throw new ServiceError('BAD_REQUEST', `The request of ${name} has another form`);
    const isSecondBrand = session.targetSystem === 'QX';
    const say = (words: Words) => {
      const text = words[session.language === 'EN' ? 'en' : 'pt'];
      return isSecondBrand ? inSecondBrand(text) : text;
    };
    try {
      return answer({
        customer: findCustomer(alias, isSecondBrand),
        data: request.output,
        pagination,
        say,
        isSecondBrand,
      });
    } catch (error) {
      throw error instanceof Refusal ? new ServiceError(error.code, say(error.words)) : error;
    }
  };

/** Answers with a record. */
export const answers = <Asked extends Name>(name: Asked, answer: (visit: VisitFor<Asked>) => object): Operation =>
  answersWhole(name, (visit) => ({ data: answer(visit) }));

/** Makes a change, and says that it is done. By wish of the panel it isn't. */
export const changes = <Asked extends Name>(name: Asked, change: (visit: VisitFor<Asked>) => object | void): Operation => {
  const done = answers(name, (visit) => ({ success: true, status: 'OK', ...change(visit) }));
  const operation: Operation = (request) => (request.isToFail ? { data: { success: false, status: 'ERROR' } } : done(request));
  return Object.assign(operation, { isCommand: true } as const);
};
