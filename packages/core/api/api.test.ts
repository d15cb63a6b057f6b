import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { mapKeys } from 'es-toolkit';
import { ErrorHub, ErrorTopic, getRefusal } from '#errors/index.ts';
import { Logger } from '#logging/index.ts';
import { InterfaceReducer, LogReducer, UserActions, UserReducer } from '#state/index.ts';
import { endLaunch } from '#utilities/index.ts';
import { ApiClientBase, CommunicationEngine, type OperationConfig, type ServiceErrors } from './index.ts';

const mockEnvironment = { ENVIRONMENT: 'quality', DXP_BASE_URL: 'https://log', USE_API_MOCKS: false, RN_DEBUG: false };
const mockSession = { refreshTokenOAuthAsync: jest.fn(), getSessionInfo: jest.fn() };
const mockDispatchError = jest.fn();
jest.mock('#config/Environment.ts', () => ({
  get Environment() {
    return mockEnvironment;
  },
}));
jest.mock('#bridges/NativeBridgeSession.ts', () => ({
  get NativeBridgeSession() {
    return mockSession;
  },
}));
jest.mock('#bridges/analytics.ts', () => ({ FirebaseEventGenericError: { dispatch: (event: object) => mockDispatchError(event) } }));
jest.mock('@component-factory/base/platform', () => ({ Platform: { is: () => false } }));
jest.mock('uuid', () => ({ v4: () => crypto.randomUUID() }));
jest.mock('react-native-device-info', () => {
  const names = [
    'getBrand',
    'getBuildNumber',
    'getDeviceId',
    'getDeviceType',
    'getModel',
    'getVersion',
    'getReadableVersion',
    'getSystemVersion',
  ];
  return Object.fromEntries(names.map((name) => [name, () => name]));
});

const LOG_URL = 'https://log/api/rpc/WriteApplicationalLogging';
const operationConfig: OperationConfig = {
  url: '/api/rpc/GetTags',
  endpoint: 'https://dmm',
  protocol: 'json/rpc',
  headers: { 'Ocp-Apim-Subscription-Key': 'the-key', 'Content-Type': 'text/plain', Accept: undefined },
  mockedResponse: 'mocked',
};

class Service extends ApiClientBase {
  override handleError = jest.fn((_errors: ServiceErrors) => false);
}

const answers = new Map<string, () => Promise<Response>>();
const answer =
  (body: unknown, status = 200) =>
  async () =>
    new Response(typeof body === 'string' ? body : JSON.stringify(body), { status });
const fetchMock = jest.fn(async (url: string, _init: { headers: Record<string, string>; body: string; signal: AbortSignal }) =>
  (answers.get(url) ?? answer({ data: true }))(),
);
Object.assign(globalThis, { fetch: fetchMock });
const sent = (url: string) =>
  fetchMock.mock.calls
    .filter(([address]) => address === url)
    .map(([, { headers, body }]) => ({ headers: mapKeys(headers, (_, name) => name.toLowerCase()), body: JSON.parse(body) }));

const setUp = () => {
  const appState = combineReducers({ user: UserReducer, interface: InterfaceReducer, log: LogReducer });
  const store = configureStore({ reducer: combineReducers({ appState }) });
  store.dispatch(
    UserActions.updateUserInfo({ alias: 'ana', numCis: '00123', language: 'PT', sessionId: 'stored-id', tokenOAuth: 'stored-token' }),
  );
  const service = new Service();
  for (const user of [service, CommunicationEngine, Logger]) user.setStore(store);
  Logger.setAppProps({ flow: 'R153', userInfo: store.getState().appState.user.userInfo });
  return { store, service, waiting: () => store.getState().appState.log.logs };
};
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));

beforeEach(() => {
  jest.clearAllMocks();
  answers.clear();
  Object.assign(mockEnvironment, { USE_API_MOCKS: false, RN_DEBUG: false });
  mockSession.refreshTokenOAuthAsync.mockResolvedValue('fresh-token');
  mockSession.getSessionInfo.mockReturnValue(undefined);
  ErrorHub.removeTopic(ErrorTopic.FATAL);
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});

describe('a service call', () => {
  const url = 'https://dmm/api/rpc/GetTags';
  const call = (service: Service, options = {}) => service.requestWrapper({ operationConfig, payload: { cis: 1 }, ...options });

  test('goes out in the envelope, with the headers of the gateway', async () => {
    const { service } = setUp();
    answers.set(url, answer({ data: ['a'], metadata: { success: true } }));
    await expect(call(service, { metaData: { correlationId: 'c1' } })).resolves.toEqual(['a']);
    expect(sent(url)).toEqual([
      {
        headers: {
          'ocp-apim-subscription-key': 'the-key',
          authorization: 'Bearer fresh-token',
          'accept-encoding': 'gzip',
          connection: 'keep-alive',
          'content-type': 'application/json',
        },
        body: {
          data: { cis: 1 },
          metadata: {
            correlationId: 'c1',
            origin: {
              id: 'QRM-VantorModule',
              name: 'OrvalistvqVantor',
              version: 'getReadableVersion',
              platform: 'android-getSystemVersion',
            },
          },
        },
      },
    ]);
  });

  test.each([{ shouldReturnMetadata: true }, { pagination: { pageNumber: 1 } }])('answers the whole envelope with %j', async (options) => {
    const { service } = setUp();
    const envelope = { data: ['a'], metadata: { success: true }, pagination: { totalItems: 1 } };
    answers.set(url, answer(envelope));
    await expect(call(service, options)).resolves.toEqual(envelope);
  });

  test.each([
    ['has no fresh token', () => mockSession.refreshTokenOAuthAsync.mockResolvedValue(null)],
    ['fails', () => mockSession.refreshTokenOAuthAsync.mockRejectedValue(new Error('no host'))],
  ])('takes the stored token when the host %s', async (_, arrange) => {
    const { service, store } = setUp();
    arrange();
    await call(service);
    store.dispatch(UserActions.updateUserInfo({}));
    await call(service);
    expect(sent(url).map(({ headers }) => headers.authorization)).toEqual(['Bearer stored-token', undefined]);
  });

  test('is not made while the services are mocked', async () => {
    const { service } = setUp();
    mockEnvironment.USE_API_MOCKS = true;
    await expect(call(service)).resolves.toBe('mocked');
    expect(fetchMock).not.toHaveBeenCalled();
  });

  test.each([
    [400, undefined],
    [200, undefined],
    [200, {}],
  ])("a service's errors with status %i and data %j end the flow and reach the caller", async (status, data) => {
    const { service } = setUp();
    const errors = [{ code: 'E1', message: 'one', detail: 'x' }, { code: 2 }];
    answers.set(url, answer({ data, errors }, status));
    await expect(call(service, { metaData: { correlationId: 'c1' } })).rejects.toEqual([{ code: 'E1', message: 'one' }, { code: '2' }]);
    const record = ErrorHub.getTopicValue(ErrorTopic.FATAL);
    expect(record?.name).toBe(url);
    expect(JSON.parse(record?.message ?? '')).toEqual({ correlationId: 'c1', errors: [{ code: 'E1', message: 'one' }, { code: '2' }] });
  });

  test.each([401, 403])('that the gateway turns away with %i is told as refused, not as lost', async (status) => {
    const { service } = setUp();
    answers.set(url, answer({ statusCode: status, message: 'Access denied' }, status));
    await expect(call(service)).rejects.toEqual([{ code: 'SessionEnded' }]);
  });

  test.each([401, 403])('that the service refuses with %i is told in its words', async (status) => {
    const { service } = setUp();
    answers.set(url, answer({ errors: [{ code: 'WrongCode', errorMessage: 'Try another one' }] }, status));
    await expect(call(service)).rejects.toEqual([{ code: 'WrongCode', errorMessage: 'Try another one' }]);
  });

  test('whose answer the gateway didn’t get isn’t told as refused, whatever that writes', async () => {
    const { service } = setUp();
    answers.set(url, answer({ errors: [{ code: 'GATEWAY_TIMEOUT' }] }, 504));
    const failure = await call(service).catch((errors: unknown) => errors);
    expect(getRefusal(failure)).toBeUndefined();
  });

  test.each([
    ['no connection', async () => Promise.reject(new TypeError('invalid header "Bearer fresh-token"')), 'The service could not be reached'],
    ['a page of a proxy', answer('<html>', 502), 'The service answered with status 502'],
    ['an answer that is no record', answer('[1]'), 'The answer is no JSON record'],
  ])('%s is told without the request', async (_, reply, message) => {
    const { service, waiting } = setUp();
    answers.set(url, reply);
    answers.set(LOG_URL, answer({}, 500));
    await expect(call(service)).rejects.toMatchObject({ message, config: { url, method: 'POST' } });
    await settle();
    const told = JSON.stringify([waiting(), mockDispatchError.mock.calls, jest.mocked(console.log).mock.calls]);
    expect(told).toContain(message);
    expect(told).not.toMatch(/the-key|-token|stored-id/);
  });

  test('a silent service is given up after a minute', async () => {
    jest.useFakeTimers();
    const { service } = setUp();
    fetchMock.mockImplementationOnce(
      (_url, { signal }) => new Promise((_, reject) => signal.addEventListener('abort', () => reject(new Error('aborted')))),
    );
    const failure = call(service).catch((errors: unknown) => errors);
    await jest.advanceTimersByTimeAsync(60_000);
    jest.useRealTimers();
    expect(await failure).toMatchObject({ message: 'The service took too long' });
  });

  test('ends with its launch, and nobody hears of it', async () => {
    const { service, waiting } = setUp();
    const signals: AbortSignal[] = [];
    fetchMock.mockImplementationOnce((_url, { signal }) => {
      signals.push(signal);
      return new Promise((_, reject) => signal.addEventListener('abort', () => reject(new Error('aborted'))));
    });
    const settled = jest.fn();
    void call(service).then(settled, settled);
    await settle();
    endLaunch();
    await settle();
    expect(signals.map(({ aborted }) => aborted)).toEqual([true]);
    expect(settled).not.toHaveBeenCalled();
    expect([ErrorHub.getTopicValue(ErrorTopic.FATAL), waiting()]).toEqual([undefined, []]);
  });

  test('that changes money goes on when its launch ends, and is answered where that is told', async () => {
    const { service } = setUp();
    const onLeft = jest.fn((late: Promise<unknown>) => late);
    await call(service, { onLeft });
    let bring: (answer: Response) => void = () => undefined;
    fetchMock.mockImplementationOnce(() => new Promise((resolve) => (bring = resolve)));
    const settled = jest.fn();
    void call(service, { onLeft }).then(settled, settled);
    await settle();
    endLaunch();
    bring(new Response('{"data":"done"}'));
    await settle();
    expect(fetchMock.mock.lastCall?.[1].signal.aborted).toBe(false);
    expect(onLeft).toHaveBeenCalledTimes(1);
    await expect(onLeft.mock.results[0]?.value).resolves.toBe('done');
    expect(settled).not.toHaveBeenCalled();
  });

  test('has the same token in its header as in its body', async () => {
    const { service } = setUp();
    await call(service, { metaData: { authenticationValue: 'token-of-the-body' } });
    expect(sent(url)).toMatchObject([
      { headers: { authorization: 'Bearer token-of-the-body' }, body: { metadata: { authenticationValue: 'token-of-the-body' } } },
    ]);
  });

  test('a failure before the transport is described by itself', async () => {
    const { service } = setUp();
    const payload: { self?: object } = {};
    payload.self = payload;
    await expect(call(service, { payload })).rejects.toMatchObject({ name: 'TypeError' });
    expect(ErrorHub.getTopicValue(ErrorTopic.FATAL)?.message).toContain('"name":"TypeError"');
  });

  test.each([
    ['the caller skips errors', { skipError: true }, false, 0],
    ['the service has dealt with it', {}, true, 1],
  ])('a failure is only logged when %s', async (_, options, isHandled, asked) => {
    const { service, waiting } = setUp();
    service.handleError.mockReturnValue(isHandled);
    answers.set(url, answer({ errors: [{ code: 'E1' }] }, 400));
    answers.set(LOG_URL, answer({}, 500));
    await expect(call(service, options)).rejects.toEqual([{ code: 'E1' }]);
    expect(ErrorHub.getTopicValue(ErrorTopic.FATAL)).toBeUndefined();
    expect(service.handleError).toHaveBeenCalledTimes(asked);
    expect(waiting()).toMatchObject([{ message: 'Silent Error', operationName: 'quality | R153 | ApiServiceBase ' }]);
  });
});

describe('session metadata', () => {
  test("the host's live session wins, and each call has an id of its own", () => {
    const { service, waiting } = setUp();
    mockSession.getSessionInfo.mockReturnValue({ sessionId: 'live-id', geoId: 'g' });
    const [first, second] = [service.getZvlMetaData(), service.getZvlMetaData()];
    expect(first).toMatchObject({ sessionId: 'live-id', geo: 'g', alias: 'ana', language: 'PT', languageCode: 'PT' });
    expect(first.requestId).not.toBe(second.requestId);
    expect(service.getZvlMetaDataV2()).toMatchObject({ sessionId: 'live-id', languageCode: 'PT' });
    expect(service.getCis()).toBe(123);
    expect(waiting()).toEqual([]);
    expect(JSON.stringify(jest.mocked(console.log).mock.calls)).not.toMatch(/live-id|stored-token/);
  });

  test('what is missing is logged, and the metadata goes out all the same', () => {
    const { service, waiting } = setUp();
    mockSession.getSessionInfo.mockReturnValue({ sessionId: '', alias: '', application: 'app' });
    expect(service.getZvlMetaData().application).toBe('app');
    expect(waiting().map(({ operationName }) => operationName)).toEqual([
      'quality | R153 | ApiServiceBase.getZvlMetaData SessionId undefined ',
      'quality | R153 | ApiServiceBase.getZvlMetaData alias undefined ',
    ]);
    expect(new Service().getCis()).toBeNaN();
  });
});

describe('the log', () => {
  test('what did not arrive goes out again once another entry has arrived', async () => {
    const { waiting } = setUp();
    answers.set(LOG_URL, answer({}, 503));
    for (const message of ['first', 'second']) {
      Logger.logError('A', message);
      await settle();
    }
    expect(waiting()).toHaveLength(2);
    answers.delete(LOG_URL);
    Logger.logError('B', 'third');
    Logger.logError('C', 'while the batch is under way');
    await settle();
    expect(waiting()).toEqual([]);
    expect(sent(LOG_URL)[0]?.headers).toHaveProperty('content-type', 'application/json');
    const batches = sent(LOG_URL).map(({ body }) => body.data.logs.map(({ message }: { message: string }) => message));
    expect(batches).toEqual([['first'], ['second'], ['third'], ['first', 'second', 'while the batch is under way']]);
  });

  test('what an earlier launch has left goes out at the next healthy one', async () => {
    const { waiting } = setUp();
    answers.set(LOG_URL, answer({}, 503));
    Logger.logError('A', 'while offline', new Error('no way'));
    await settle();
    answers.delete(LOG_URL);
    Logger.shipWaiting();
    await settle();
    expect(waiting()).toEqual([]);
    const [entry] = sent(LOG_URL)[1]?.body.data.logs ?? [];
    const known = ['appVersion', 'operationName', 'message', 'errorDescription', 'stackTrace', 'errorCode', 'moreInfos', 'immediateShip'];
    expect(Object.keys(entry)).toEqual(known);
  });

  test('neither log nor analytics quote what a service repeats of the session', async () => {
    const { service, waiting } = setUp();
    answers.set(LOG_URL, answer({}, 503));
    answers.set('https://dmm/api/rpc/GetTags', answer({ errors: [{ message: 'no session stored-id for stored-token' }] }, 400));
    await expect(service.requestWrapper({ operationConfig, payload: {} })).rejects.toBeDefined();
    await settle();
    const told = JSON.stringify([waiting(), mockDispatchError.mock.calls, jest.mocked(console.log).mock.calls]);
    expect(told).toContain('no session *** for ***');
    expect(told).not.toMatch(/stored-(id|token)/);
  });

  test("a service's error is told by its code", () => {
    const { waiting } = setUp();
    Logger.logError('A', 'refused', { code: 'UNAVAILABLE', message: 'words' });
    expect(waiting()).toMatchObject([{ errorCode: 'UNAVAILABLE', errorDescription: 'words' }]);
    expect(mockDispatchError).toHaveBeenCalledWith(expect.objectContaining({ errorCode: 'UNAVAILABLE' }));
  });

  test('an entry that can wait goes with the next batch', async () => {
    const { store, waiting } = setUp();
    Logger.logError('A', 'ships');
    await settle();
    ErrorHub.postError(ErrorTopic.ERROR, { name: 'E', message: 'words', componentName: 'SagasMonitor' });
    await settle();
    expect(store.getState().appState.log.lastShippingDate).toBeGreaterThan(0);
    expect(waiting()).toMatchObject([
      { operationName: 'quality | R153 | ErrorHub | SagasMonitor', errorDescription: 'words', errorCode: 'E', immediateShip: false },
    ]);
    expect(JSON.parse(waiting()[0]?.moreInfos[1]?.message ?? '')).toEqual({ user: { alias: 'ana', cis: '00123', language: 'PT' } });
  });

  test('keeps the newest entries of a long time without its service', async () => {
    const { waiting } = setUp();
    answers.set(LOG_URL, answer({}, 503));
    for (let n = 0; n <= 200; n += 1) Logger.logError('A', String(n));
    expect(waiting()).toHaveLength(101);
    expect(waiting().at(-1)?.message).toBe('200');
  });

  test('warnings are told to the analytics alone, and debug mode tells nothing', () => {
    const { waiting } = setUp();
    Logger.logWarn('A', 'careful');
    mockEnvironment.RN_DEBUG = true;
    Logger.logError('A', 'quiet');
    expect(mockDispatchError).toHaveBeenCalledTimes(1);
    expect(waiting()).toEqual([]);
  });
});

describe('ErrorHub', () => {
  test('what is caught and posted again is told once', () => {
    const { waiting } = setUp();
    const thrown = new Error('down');
    ErrorHub.postError(ErrorTopic.ERROR, { message: 'by the service' }, thrown);
    ErrorHub.postError(ErrorTopic.ERROR, { message: 'by the worker' }, thrown);
    expect(ErrorHub.getTopicValue(ErrorTopic.ERROR)).toEqual({ message: 'by the service' });
    expect(waiting()).toHaveLength(1);
  });

  test('a late listener gets the last record, until the topic ends', () => {
    setUp();
    const seen: unknown[] = [];
    ErrorHub.postError(ErrorTopic.FATAL, { name: 'first' });
    ErrorHub.listenToChanges(ErrorTopic.FATAL).subscribe({ next: (record) => seen.push(record?.name), complete: () => seen.push('end') });
    ErrorHub.postError(ErrorTopic.FATAL, { name: 'second' });
    ErrorHub.removeTopic(ErrorTopic.FATAL);
    ErrorHub.postError(ErrorTopic.FATAL, { name: 'third' });
    expect(seen).toEqual(['first', 'second', 'end']);
    expect(ErrorHub.getTopicValue(ErrorTopic.FATAL)).toEqual({ name: 'third' });
  });
});
