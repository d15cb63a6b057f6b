import { isRecord } from '#utilities/isRecord.ts';
import { readServiceErrors, TransportFailure } from './TransportFailure.ts';

export type RequestHeaders = Readonly<Record<string, string | undefined>>;

const TIME_LIMIT = 60_000;

const isGiven = (header: [string, string | undefined]): header is [string, string] => header[1] !== undefined;

const post = async (url: string, body: string, headers: RequestHeaders) => {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), TIME_LIMIT);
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
  postRaw: async (url: string, body: object, { headers }: { headers: RequestHeaders }): Promise<Readonly<Record<string, unknown>>> => {
    const { isOk, status, text } = await post(url, JSON.stringify(body), headers);
    const answer = parse(text);
    if (isOk && isRecord(answer)) return answer;
    const message = isOk ? 'The answer is no JSON record' : `The service answered with status ${status}`;
    throw new TransportFailure(message, { url, method: 'POST' }, readServiceErrors(answer));
  },
};
