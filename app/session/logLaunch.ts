/*
 * Prints the settings and launch props to the console, each value turned to JSON and run through
 * maskSecrets. With RN_DEBUG off, only the environment's name, the flow, the additional props and
 * the privacy flag are printed.
 */
import { Environment } from '@vantor/core/config';
import { maskSecrets } from '@vantor/core/errors';
import type { NativeLaunchProps } from '../launch.ts';

const tell = (label: string, value: unknown) => console.log(label, maskSecrets(JSON.stringify(value) ?? ''));

/** What the console says of a start: never a key, a token or a session. */
export const logLaunch = ({ flow, userInfo, additionalProps, isPrivate, ...rest }: NativeLaunchProps): void => {
  if (!Environment.RN_DEBUG) {
    tell('Environment: ', Environment.ENVIRONMENT);
    tell('Native Props: Flow: ', flow);
    tell('Native Props: AdditionalProps: ', additionalProps);
    tell('Native Props: isPrivate: ', isPrivate);
    return;
  }
  // Whatever isn't named here stays in settings and is printed after masking, so a new key has to
  // join this list.
  const {
    APIM_SUBSCRIPTION_KEY: _key,
    DXP_APIM_SUBSCRIPTION_KEY: _logKey,
    NESTRA_APIM_SUBSCRIPTION_KEY: _vaultsKey,
    MOCK_USER_HASH: _hash,
    ...settings
  } = Environment;
  const { tokenOAuth: _token, sessionId: _session, ...user } = userInfo ?? {};
  tell('Environment: ', settings);
  tell('Native Props: ', { flow, additionalProps, isPrivate, ...rest, userInfo: user });
};
