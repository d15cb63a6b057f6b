import { chatbotOperations } from './chatbot/index.ts';
import { openAccount, startConsent } from './dmm/Customer.ts';
import { dmmOperations } from './dmm/index.ts';
import { loggingOperations } from './logging.ts';
import { updateData } from './nestra/findCustomer.ts';
import { nestraOperations } from './nestra/index.ts';
import { fields, isRecord, type Operations, ServiceError, type ServiceRequest } from './operation.ts';
import { receiveSms } from './sms.ts';

const gatewayOperations: Operations = { ...loggingOperations, ...dmmOperations, ...chatbotOperations };
/** By address. The savings vaults have one of their own: they share the name of an operation with the finance manager. */
const addresses = new Map([
  ['/api/rpc/', gatewayOperations],
  ['/api/nestra/api/rpc/', nestraOperations],
]);
const operations: Operations = { ...gatewayOperations, ...nestraOperations };

const BEHAVIOURS = ['slow', 'failing', 'failing-later', 'losing'] as const;
type Behaviour = (typeof BEHAVIOURS)[number];
/** How the operations behave for a customer, by alias, at the panel's wish; "*" stands for all operations. */
const behaviours = new Map<string, Map<string, Behaviour>>();
const SLOWNESS = 4000;
/** Nobody hears of what was done. */
class LostAnswer extends Error {}

/** Whose request it is: a session says so, and each entry of a log. */
const aliasIn = (text: string) => /\\?"alias\\?":\\?"([^"\\]+)/.exec(text)?.[1] ?? '';

const parse = (text: string): unknown => {
  try {
    return JSON.parse(text || '{}');
  } catch {
    throw new ServiceError('BAD_REQUEST', 'The request is no JSON text');
  }
};

const envelope = (body: unknown): ServiceRequest => {
  if (!isRecord(body) || !isRecord(body.data)) throw new ServiceError('BAD_REQUEST', 'The request has no envelope');
  return {
    data: body.data,
    metadata: isRecord(body.metadata) ? body.metadata : {},
    ...(isRecord(body.pagination) && { pagination: body.pagination }),
  };
};

const answer = async (known: Operations, name: string, text: string): Promise<object> => {
  const operation = Object.hasOwn(known, name) ? known[name] : undefined;
  if (!operation) throw new ServiceError('UNKNOWN_OPERATION', `There is no operation "${name}"`, 404);
  const request = envelope(parse(text));
  const wished = behaviours.get(aliasIn(text));
  const behaviour = wished?.get(name) ?? wished?.get('*');
  if (behaviour === 'slow') await new Promise((resolve) => setTimeout(resolve, SLOWNESS));
  if (behaviour === 'failing') throw new ServiceError('UNAVAILABLE', 'The service is not available', 500);
  const given = await operation({ ...request, isToFail: behaviour === 'failing-later' });
  if (behaviour === 'losing') throw new LostAnswer();
  return given;
};

/** The panel reads how the operations behave for a customer, and sets one. */
const control = (text: string): object => {
  const { data: wish } = envelope({ data: parse(text) });
  const { alias } = fields(wish, { alias: 'text' });
  const wished = behaviours.get(alias) ?? new Map<string, Behaviour>();
  behaviours.set(alias, wished);
  if (typeof wish.operation === 'string') {
    const behaviour = BEHAVIOURS.find((known) => known === wish.behaviour);
    if (behaviour) wished.set(wish.operation, behaviour);
    else wished.delete(wish.operation);
  }
  const names = Object.keys(operations).sort();
  return { operations: names, commands: names.filter((name) => operations[name]?.isCommand), behaviours: Object.fromEntries(wished) };
};

const reply = async (path: string, body: string): Promise<object> => {
  const nameStart = path.lastIndexOf('/') + 1;
  const known = addresses.get(path.slice(0, nameStart));
  if (known) return answer(known, path.slice(nameStart), body);
  if (path === '/api/behaviour') return control(body);
  if (path === '/api/consent') {
    startConsent(aliasIn(body));
    return {};
  }
  if (path === '/api/account') {
    openAccount(aliasIn(body));
    return {};
  }
  if (path === '/api/profile') {
    updateData(aliasIn(body));
    return {};
  }
  if (path === '/api/sms') return { messages: receiveSms(aliasIn(body)) };
  throw new ServiceError('UNKNOWN_ADDRESS', `Nothing answers at ${path}`, 404);
};

/** The bank's services behind its gateway. */
export const services = async (path: string, body: string): Promise<{ status: number; body: object }> => {
  try {
    return { status: 200, body: await reply(path, body) };
  } catch (error) {
    if (error instanceof LostAnswer) return { status: 504, body: {} };
    if (!(error instanceof ServiceError)) console.error(error);
    const { code, message, status } = error instanceof ServiceError ? error : new ServiceError('INTERNAL', 'The service failed', 500);
    return { status, body: { errors: [{ code, message }] } };
  }
};
