import { NativeBridgeSession } from '#bridges/NativeBridgeSession.ts';
import { toErrorRecord } from '#errors/HubErrorRecord.ts';
import type { UserRootState } from '#state/CoreRootState.ts';

export type UserStore = { getState: () => UserRootState };

/** The customer's access token: a fresh one of the host's, else the one of the launch. */
export const getAccessToken = async (caller: string, store?: UserStore): Promise<string | undefined> => {
  try {
    const fresh = await NativeBridgeSession.refreshTokenOAuthAsync();
    if (fresh) return fresh;
  } catch (error) {
    console.log(caller, 'Failed to get fresh token', toErrorRecord(error));
  }
  return store?.getState().appState.user.userInfo.tokenOAuth;
};
