import { attempt } from './diagnostics.ts';
import { NativeModuleSession } from './hostModules.ts';

export const NativeBridgeSession = {
  getSessionId: () => attempt('Error trying to call NativeModuleSession.getSessionId', () => NativeModuleSession?.getSessionId()),

  getSessionInfo: () => attempt('Error trying to call NativeModuleSession.getSessionInfo', () => NativeModuleSession?.getSessionInfo()),

  /** A failure that comes later reaches the caller. */
  refreshTokenOAuthAsync: () => attempt('Error trying to call refreshTokenOAuthAsync', () => NativeModuleSession?.refreshTokenOAuthAsync()),
};
