import { isEmptyObject } from 'es-toolkit';
import { isRecord } from '#utilities/isRecord.ts';
import { readServiceErrors, SESSION_ENDED, TransportFailure } from './TransportFailure.ts';

export type RequestHeaders = Readonly<Record<string, string | undefined>>;

const TIME_LIMIT = 60_000;
/** With these the gateway turns a call away: the service never saw it. */
const TURNED_AWAY = new Set([401, 403]);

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
      headers: Object.entries(headers).filter(isGiven),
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

export const BaseCommunicationEngine = {
  /** Rejects with a `TransportFailure`. */
  postRaw: async (url: string, body: object, options: RequestOptions): Promise<Readonly<Record<string, unknown>>> => {
    const { isOk, status, text } = await post(url, JSON.stringify(body), options);
    const answer = parse(text);
    const errors = readServiceErrors(answer) ?? (TURNED_AWAY.has(status) ? [{ code: SESSION_ENDED }] : undefined);
    // Errors without data are a failure, whatever the status says.
    if (isOk && isRecord(answer) && (!errors || (answer.data && !isEmptyObject(answer.data)))) return answer;
    const message = isOk && !errors ? 'The answer is no JSON record' : `The service answered with status ${status}`;
    throw new TransportFailure(message, { url, method: 'POST' }, errors);
  },
};
