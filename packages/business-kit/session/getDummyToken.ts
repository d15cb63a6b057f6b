import { type DevelopmentAccess, describeCase } from './developmentSettings.ts';
import { postForText } from './postForText.ts';

const toForm = (fields: Readonly<Record<string, string | number | undefined>>) =>
  Object.entries(fields)
    .flatMap(([name, value]) => (value === undefined || value === '' ? [] : [`${name}=${encodeURIComponent(value)}`]))
    .join('&');

/** An access token for a session; `iteration` is the session's id. */
export const getDummyToken = (access: DevelopmentAccess, iteration: string): Promise<string> => {
  const { environment, settings } = access;
  const { application, targetSystem } = describeCase(access);
  return postForText(
    {
      url: settings.tokenUrl,
      failure: "Couldn't get a dummy access_token",
      headers: { 'Content-Type': 'application/x-www-form-urlencoded; charset=UTF-8' },
      body: toForm({
        grant_type: 'client_credentials',
        client_id: settings.clientId,
        client_secret: settings.clientSecret,
        scope: 'kvld',
        alias: environment.MOCK_USERNAME,
        geoId: 1,
        iteration,
        targetSystem,
        targetInfrastructure: 21,
        application,
        language: 'PT',
        customerId: environment.MOCK_CIS,
      }),
    },
    (reply) => (reply as { access_token?: unknown } | null)?.access_token,
  );
};
