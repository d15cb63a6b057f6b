/** Who signs in, and where. */
export type DevelopmentEnvironment = {
  /** "Qua" and "Int" are the test environments. */
  ENV?: string;
  /** "TVQ" is the first brand, everything else the second. */
  MOCK_COMPANY?: string;
  MOCK_LANGUAGE?: string;
  MOCK_USERNAME?: string;
  MOCK_USER_HASH?: string;
  MOCK_CIS?: string;
};

/** What the development endpoints ask for. It is handed over, never built in: a bundle can be read by anybody. */
export type DevelopmentSettings = {
  loginUrl: string;
  subscriptionKeys: { test: string; other: string };
  /** Base64 texts that name the middleware's security service. */
  bridgeContexts: { testTVQ: string; testQX: string; other: string };
  /** The media type of the security service's answers, without its version. */
  mediaType: string;
  bridgeAddress: string;
  buildLabel: string;
  tokenUrl: string;
  clientId: string;
  clientSecret: string;
};

export type DevelopmentAccess = { environment: DevelopmentEnvironment; settings: DevelopmentSettings };

/** What differs by environment and brand. */
export const describeCase = ({ environment: { ENV, MOCK_COMPANY }, settings }: DevelopmentAccess) => {
  const brand = MOCK_COMPANY === 'TVQ' ? 'TVQ' : 'QX';
  const isTest = ENV === 'Qua' || ENV === 'Int';
  return {
    application: brand === 'TVQ' ? '25' : '19',
    targetSystem: brand === 'TVQ' ? 'ZUVoduza' : 'Blue',
    subscriptionKey: settings.subscriptionKeys[isTest ? 'test' : 'other'],
    bridgeContext: settings.bridgeContexts[isTest ? (`test${brand}` as const) : 'other'],
    version: isTest ? '3.006.000' : '1.006.001',
  };
};
