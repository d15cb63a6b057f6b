export interface Envelope {
  data: Readonly<Record<string, unknown>>;
  metadata: Readonly<Record<string, unknown>>;
  pagination?: { pageNumber: number; pageSize: number };
}

/** What the services say, by operation: an envelope, or a refusal by throwing its code. An operation that isn't here never answers. */
export type Answers = Readonly<Record<string, (request: Envelope) => object | Promise<object>>>;

/** Takes the network's place until mocks are restored. */
export const playNetwork = (answers: Answers) => {
  const requests: [operation: string, Envelope][] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) => {
    if (typeof url !== 'string' || typeof init?.body !== 'string') throw new TypeError('This call is no operation');
    const operation = url.slice(url.lastIndexOf('/') + 1);
    const request = JSON.parse(init.body) as Envelope;
    requests.push([operation, request]);
    const answer = answers[operation];
    if (!answer) return new Promise((_, reject) => init.signal?.addEventListener('abort', reject));
    try {
      return new Response(JSON.stringify(await answer(request)));
    } catch (code) {
      return new Response(JSON.stringify({ errors: [{ code, message: `Refused: ${String(code)}` }] }), { status: 400 });
    }
  });
  /** What an operation was asked, in order. */
  return (name: string) => requests.filter(([operation]) => operation === name).map(([, request]) => request);
};
