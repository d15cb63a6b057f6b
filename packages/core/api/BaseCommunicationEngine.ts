import { isEmptyObject } from 'es-toolkit';
import { isRecord } from '#utilities/isRecord.ts';
import { readServiceErrors, type ServiceError, SESSION_ENDED, TransportFailure } from './TransportFailure.ts';

export type RequestHeaders = Readonly<Record<string, string | undefined>>;

const TIME_LIMIT = 60_000;
/** With these the gateway speaks for a service whose answer it didn't get: nobody knows what was done. */
const UNANSWERED = new Set([408, 502, 503, 504]);

const isGiven = (header: [string, string | undefined]): header is [string, string] => header[1] !== undefined;

interface RequestOptions {
  headers: RequestHeaders;
  /** Ends the request before its time. */
  end: AbortSignal;
}

const post = async (url: string, body: string, { headers, end }: RequestOptions) => {
  const controller = new AbortController();
  const abort = () => controller.abort();
  const timer = setTimeout(abort, TIME_LIMIT);
  end.addEventListener('abort', abort);
  if (end.aborted) abort();
  try {
    const response = await fetch(url, {
      method: 'POST',
      // No list: phones would also send its entries as headers "0", "1" and so on.
      headers: Object.fromEntries(Object.entries({ ...headers, 'Content-Type': 'application/json' }).filter(isGiven)),
      body,
      signal: controller.signal,
    });
    return { isOk: response.ok, status: response.status, text: await response.text() };
  } catch {
    // The platform's own words may quote a header.
    throw new TransportFailure(controller.signal.aborted ? 'The service took too long' : 'The service could not be reached', {
      url,
      method: 'POST',
    });
  } finally {
    clearTimeout(timer);
    end.removeEventListener('abort', abort);
  }
};

const parse = (text: string): unknown => {
  try {
    return text ? JSON.parse(text) : {};
  } catch {
    return undefined;
  }
};

/** What the service says is wrong. Where it says nothing, 401 and 403 are the gateway's: the service never saw the call. */
const readErrors = (status: number, answer: unknown): ServiceError[] | undefined => {
  if (UNANSWERED.has(status)) return undefined;
  return readServiceErrors(answer) ?? (status === 401 || status === 403 ? [{ code: SESSION_ENDED }] : undefined);
};

export const BaseCommunicationEngine = {
  /** Rejects with a `TransportFailure`. */
  postRaw: async (url: string, body: object, options: RequestOptions): Promise<Readonly<Record<string, unknown>>> => {
    const { isOk, status, text } = await post(url, JSON.stringify(body), options);
    const answer = parse(text);
    const errors = readErrors(status, answer);
    // Errors without data are a failure, whatever the status says.
    if (isOk && isRecord(answer) && (!errors || (answer.data && !isEmptyObject(answer.data)))) return answer;
    const message = isOk && !errors ? 'The answer is no JSON record' : `The service answered with status ${status}`;
    throw new TransportFailure(message, { url, method: 'POST' }, errors);
  },
};
