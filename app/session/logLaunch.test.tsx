/*
 * Runs logLaunch in debug mode with recognisable secrets in the settings and the props, and
 * searches everything printed for them.
 */
import { logLaunch } from './logLaunch.ts';

jest.mock('@vantor/core/config', () => ({
  Environment: {
    RN_DEBUG: true,
    ENVIRONMENT: 'quality',
    APIM_SUBSCRIPTION_KEY: 'secret-1',
    DXP_APIM_SUBSCRIPTION_KEY: 'secret-2',
    NESTRA_APIM_SUBSCRIPTION_KEY: 'secret-3',
    MOCK_USER_HASH: 'secret-4',
  },
}));

test('the console is told of a start, but of no key, token, session or account', () => {
  const log = jest.spyOn(console, 'log').mockImplementation(() => undefined);
  const additionalProps = { nestra: { accountNumber: 'PT50 0007 0001 0000 0000 0015 3' } };
  logLaunch({ flow: 'R153', additionalProps, userInfo: { alias: 'ana', tokenOAuth: 'secret-5', sessionId: 'secret-6' } });
  const told = log.mock.calls.join('\n');
  // [^] also matches line breaks, so this checks the order across calls: environment, then flow,
  // then user.
  expect(told).toMatch(/quality[^]*R153[^]*ana/);
  expect(told).not.toMatch(/secret|0007/);
});
