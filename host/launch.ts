/** How the bank's app opens the module, as the page's address tells it. */
export type Launch = {
  flow: string;
  company: string;
  language: string;
  private: string;
  auth: string;
  alias: string;
  /** "none" leaves the session id out. */
  session: string;
  /** "none" leaves the user out. */
  user: string;
};

export const DEFAULT_LAUNCH: Launch = {
  flow: 'R153',
  company: 'TVQ',
  language: 'PT',
  private: 'false',
  auth: 'faceId',
  alias: 'customer1',
  session: 'open',
  user: 'signed-in',
};

export const launchOf = (search: string): Launch => {
  const query = new URLSearchParams(search);
  const entries = Object.entries(DEFAULT_LAUNCH).map(([name, usual]) => [name, query.get(name) ?? usual]);
  return Object.fromEntries(entries) as Launch;
};

/** The address of a launch: only what isn't usual is written out. */
export const addressOf = (launch: Launch, more: Record<string, string> = {}): string => {
  const unusual = Object.entries(launch).filter(([name, value]) => value !== DEFAULT_LAUNCH[name as keyof Launch]);
  const query = new URLSearchParams([...unusual, ...Object.entries(more)]).toString();
  return query ? `/?${query}` : '/';
};

export const sessionIdOf = (launch: Launch): string | undefined => (launch.session === 'none' ? undefined : `session-of-${launch.alias}`);

/** The properties that the root component is given. */
export const launchProps = (launch: Launch) => {
  const sessionId = sessionIdOf(launch);
  const userInfo = {
    alias: launch.alias,
    company: launch.company,
    language: launch.language,
    name: launch.alias === 'customer1' ? 'Marta Figueira' : launch.alias,
    numCis: '0004711',
    tokenOAuth: `launch-token-of-${launch.alias}`,
    profileExcludedOperations: [],
    application: launch.company === 'QX' ? 'QXMOB' : 'TVQMOB',
    geoId: 'PT',
    targetInfrastructure: 'LOCAL',
    targetSystem: launch.company,
    appVersion: '7.4.0',
    previousAppVersion: '7.3.2',
    softId: 'stand-in',
    ...(sessionId && { sessionId }),
  };
  return {
    flow: launch.flow,
    isPrivate: launch.private === 'true',
    AuthType: launch.auth,
    isBottomBarHidden: false,
    isNotificationSupported: true,
    additionalProps: {},
    ...(launch.user !== 'none' && { userInfo }),
  };
};
