import { Environment } from '@vantor/core/config';
import type { NativeLaunchProps } from '../launch.ts';

/** What the console says of a start: never a key, a token or a session. */
export const logLaunch = ({ flow, userInfo, additionalProps, isPrivate, ...rest }: NativeLaunchProps): void => {
  if (!Environment.RN_DEBUG) {
    console.log('Environment: ', JSON.stringify(Environment.ENVIRONMENT));
    console.log('Native Props: Flow: ', JSON.stringify(flow));
    console.log('Native Props: AdditionalProps: ', JSON.stringify(additionalProps));
    console.log('Native Props: isPrivate: ', JSON.stringify(isPrivate));
    return;
  }
  const {
    APIM_SUBSCRIPTION_KEY: _key,
    DXP_APIM_SUBSCRIPTION_KEY: _logKey,
    NESTRA_APIM_SUBSCRIPTION_KEY: _vaultsKey,
    MOCK_USER_HASH: _hash,
    ...settings
  } = Environment;
  const { tokenOAuth: _token, sessionId: _session, ...user } = userInfo ?? {};
  console.log('Environment: ', JSON.stringify(settings));
  console.log('Native Props: ', JSON.stringify({ flow, additionalProps, isPrivate, ...rest, userInfo: user }));
};
