import { useHandler } from '@component-factory/base';
import type { DevelopmentAccess } from './developmentSettings.ts';
import { getDummySession } from './getDummySession.ts';
import { getDummyToken } from './getDummyToken.ts';

type SessionInfo = { sessionId: string; tokenOAuth: string };

/** A session for a module that runs without the bank's app, in development only. */
export const useSessionInfoGenerator = (access: DevelopmentAccess) => {
  const generatePayload = useHandler(async (): Promise<SessionInfo | undefined> => {
    if (!__DEV__) return undefined;
    try {
      const sessionId = await getDummySession(access);
      return { sessionId, tokenOAuth: await getDummyToken(access, sessionId) };
    } catch (error) {
      console.log(error);
      return undefined;
    }
  });
  return { generatePayload };
};
