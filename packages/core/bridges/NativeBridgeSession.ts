import { isNil, omitBy } from 'es-toolkit';
import { keepSecret } from '#errors/secrets.ts';
import { whileOpen } from '#utilities/launch.ts';
import { attempt } from './diagnostics.ts';
import { NativeModuleSession, type SessionInfo } from './hostModules.ts';
import { inTime } from './inTime.ts';

const TOKEN_LIMIT = 5000;
/** A refresh that the host leaves unanswered for so long is lost: the next caller asks again. */
const LOST_AFTER = 60_000;

type Token = string | null | undefined;
let refresh: { token: Promise<Token>; askedAt: number } | undefined;
const forgetRefresh = () => {
  refresh = undefined;
};

const startRefresh = () => {
  const ask = () => NativeModuleSession?.refreshTokenOAuthAsync().finally(forgetRefresh);
  const token = attempt('Error trying to call refreshTokenOAuthAsync', ask);
  return token && { token, askedAt: Date.now() };
};

export const NativeBridgeSession = {
  getSessionId: () => attempt('Error trying to call NativeModuleSession.getSessionId', () => NativeModuleSession?.getSessionId()),

  getSessionInfo: (): SessionInfo | undefined => {
    const session = attempt('Error trying to call NativeModuleSession.getSessionInfo', () => NativeModuleSession?.getSessionInfo());
    keepSecret(session?.sessionId);
    return session && omitBy(session, isNil); // a text that a phone's host leaves out comes as null
  },

  /** One refresh serves all who ask while it runs, and nobody waits for one that is late already. A failure that comes later reaches the caller. */
  refreshTokenOAuthAsync: (): Promise<Token> =>
    whileOpen(async (end) => {
      if (!refresh || Date.now() - refresh.askedAt > LOST_AFTER) {
        refresh = startRefresh();
        end.addEventListener('abort', forgetRefresh);
      }
      if (!refresh) return undefined;
      const token = await inTime(refresh.token, Math.max(0, refresh.askedAt + TOKEN_LIMIT - Date.now()));
      keepSecret(token);
      return token;
    }),
};
