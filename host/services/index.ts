import { dmmOperations } from './dmm/index.ts';
import { loggingOperations } from './logging.ts';
import { isRecord, type Operations, ServiceError, type ServiceRequest } from './operation.ts';

const operations: Operations = { ...loggingOperations, ...dmmOperations };

/** How an operation behaves by wish of the panel; "*" stands for all. */
const BEHAVIOURS = ['slow', 'failing', 'failing-later'] as const;
type Behaviour = (typeof BEHAVIOURS)[number];
const behaviours = new Map<string, Behaviour>();
const SLOWNESS = 4000;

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

const answer = async (name: string, text: string): Promise<object> => {
  const operation = Object.hasOwn(operations, name) ? operations[name] : undefined;
  if (!operation) throw new ServiceError('UNKNOWN_OPERATION', `There is no operation "${name}"`, 404);
  const request = envelope(parse(text));
  const behaviour = behaviours.get(name) ?? behaviours.get('*');
  if (behaviour === 'slow') await new Promise((resolve) => setTimeout(resolve, SLOWNESS));
  if (behaviour === 'failing') throw new ServiceError('UNAVAILABLE', 'The service is not available', 503);
  return operation({ ...request, isToFail: behaviour === 'failing-later' });
};

/** The panel reads and sets how operations behave. */
const control = (text: string): object => {
  const wish = parse(text);
  if (isRecord(wish) && typeof wish.operation === 'string') {
    const behaviour = BEHAVIOURS.find((known) => known === wish.behaviour);
    if (behaviour) behaviours.set(wish.operation, behaviour);
    else behaviours.delete(wish.operation);
  }
  const names = Object.keys(operations).sort();
  return {
    operations: names,
    commands: names.filter((name) => operations[name]?.isCommand),
    behaviours: Object.fromEntries(behaviours),
  };
};

const RPC = '/api/rpc/';

const reply = async (path: string, body: string): Promise<object> => {
  if (path.startsWith(RPC)) return answer(path.slice(RPC.length), body);
  if (path === '/api/behaviour') return control(body);
  throw new ServiceError('UNKNOWN_ADDRESS', `Nothing answers at ${path}`, 404);
};

/** The bank's services behind its gateway. */
export const services = async (path: string, body: string): Promise<{ status: number; body: object }> => {
  try {
    return { status: 200, body: await reply(path, body) };
  } catch (error) {
    if (!(error instanceof ServiceError)) console.error(error);
    const { code, message, status } = error instanceof ServiceError ? error : new ServiceError('INTERNAL', 'The service failed', 500);
    return { status, body: { errors: [{ code, message }] } };
  }
};
