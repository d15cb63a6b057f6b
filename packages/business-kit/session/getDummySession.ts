import { type DevelopmentAccess, describeCase } from './developmentSettings.ts';
import { postForText } from './postForText.ts';

type Reply = { entityOut?: { sessionId?: unknown } } | null;

/** Signs the test user in; answers the id of the middleware's session. */
export const getDummySession = (access: DevelopmentAccess): Promise<string> => {
  const { environment, settings } = access;
  const { application, bridgeContext, subscriptionKey, version } = describeCase(access);
  return postForText(
    {
      url: settings.loginUrl,
      failure: "Couldn't get a dummy sessionId",
      headers: {
        OTVQZVL: JSON.stringify({ application, ip: '127.0.0.1', language: environment.MOCK_LANGUAGE, session: '' }),
        'Content-Type': 'application/json',
        OTVQOBCTX: bridgeContext,
        Accept: `${settings.mediaType};version=${version}`,
        'Ocp-Apim-Subscription-Key': subscriptionKey,
      },
      body: JSON.stringify({
        entityIn: {
          username: environment.MOCK_USERNAME,
          password: environment.MOCK_USER_HASH,
          xinfoList: [
            { name: 'DeviceApplication', val: settings.buildLabel },
            { name: 'bridgecorba.address', val: settings.bridgeAddress },
            { name: 'bridgecorba.port', val: '8701' },
          ],
        },
      }),
    },
    (reply) => (reply as Reply)?.entityOut?.sessionId,
  );
};
