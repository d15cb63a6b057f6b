import { describeCase, type DevelopmentAccess, type DevelopmentEnvironment } from './developmentSettings.ts';
import { getDummySession } from './getDummySession.ts';
import { getDummyToken } from './getDummyToken.ts';

const settings: DevelopmentAccess['settings'] = {
  loginUrl: 'https://gateway/bridgeFEE/rest/security/loginDummy',
  subscriptionKeys: { test: 'test-key', other: 'other-key' },
  bridgeContexts: { testTVQ: 'tvq', testQX: 'qx', other: 'other' },
  mediaType: 'application/vnd.bank+json',
  bridgeAddress: 'bridge',
  buildLabel: 'build 7',
  tokenUrl: 'https://identity/token',
  clientId: 'client',
  clientSecret: 'a&b',
};
const accessOf = (environment: DevelopmentEnvironment): DevelopmentAccess => ({ environment, settings });

const ask = jest.spyOn(globalThis, 'fetch');
const log = jest.spyOn(console, 'log').mockReturnValue(undefined);
beforeEach(() => {
  ask.mockReset();
  log.mockClear();
});
const reply = (body: string) => ask.mockResolvedValue(new Response(body));

test.each([
  [
    { MOCK_COMPANY: 'TVQ', ENV: 'Qua' },
    { application: '25', targetSystem: 'ZUVoduza', subscriptionKey: 'test-key', bridgeContext: 'tvq', version: '3.006.000' },
  ],
  [
    { MOCK_COMPANY: 'QX', ENV: 'Int' },
    { application: '19', targetSystem: 'Blue', bridgeContext: 'qx' },
  ],
  [
    { MOCK_COMPANY: 'QX', ENV: 'Dev' },
    { subscriptionKey: 'other-key', bridgeContext: 'other', version: '1.006.001' },
  ],
])('%j', (environment, expected) => {
  expect(describeCase(accessOf(environment))).toMatchObject(expected);
});

test('the test user signs in', async () => {
  reply('{"entityOut":{"sessionId":"s1"}}');
  const environment = { ENV: 'Qua', MOCK_COMPANY: 'TVQ', MOCK_LANGUAGE: 'PT', MOCK_USERNAME: 'ana', MOCK_USER_HASH: 'hash' };
  await expect(getDummySession(accessOf(environment))).resolves.toBe('s1');
  const { headers, body } = ask.mock.calls[0]?.[1] ?? {};
  expect(headers).toEqual({
    OTVQZVL: '{"application":"25","ip":"127.0.0.1","language":"PT","session":""}',
    'Content-Type': 'application/json',
    OTVQOBCTX: 'tvq',
    Accept: 'application/vnd.bank+json;version=3.006.000',
    'Ocp-Apim-Subscription-Key': 'test-key',
  });
  expect(body).toContain('"username":"ana","password":"hash"');
});

test('the token is asked for with a form, without the fields that nobody filled in', async () => {
  reply('{"access_token":"t1"}');
  await expect(getDummyToken(accessOf({ MOCK_CIS: '42' }), 's1')).resolves.toBe('t1');
  expect(ask.mock.calls[0]?.[1]?.body).toBe(
    'grant_type=client_credentials&client_id=client&client_secret=a%26b&scope=kvld&geoId=1&iteration=s1&targetSystem=Blue&targetInfrastructure=21&application=19&language=PT&customerId=42',
  );
});

test.each(['{}', 'null', '<html>'])('the reply %s is a failure that tells nothing of it', async (body) => {
  reply(body);
  await expect(getDummySession(accessOf({}))).rejects.toThrow("Couldn't get a dummy sessionId");
  expect(log.mock.calls).toEqual([["Couldn't get a dummy sessionId"]]);
});
