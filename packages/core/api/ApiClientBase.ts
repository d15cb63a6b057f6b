import { pick } from 'es-toolkit';
import { NativeBridgeSession } from '#bridges/NativeBridgeSession.ts';
import { Environment } from '#config/Environment.ts';
import { ErrorHub } from '#errors/ErrorHub.ts';
import { ErrorTopic } from '#errors/ErrorTopic.ts';
import { toErrorRecord } from '#errors/HubErrorRecord.ts';
import { Logger } from '#logging/Logger.ts';
import type { UserRootState } from '#state/CoreRootState.ts';
import type { UserInfo } from '#state/UserInfo.ts';
import { CommunicationEngine } from './CommunicationEngine.ts';
import type { RequestWrapperOptions } from './RequestWrapperOptions.ts';
import { type ServiceErrors, TransportFailure } from './TransportFailure.ts';
import { toZvlMetadata, toZvlMetadataV2, type ZvlMetadata, type ZvlMetadataV2 } from './ZvlMetadata.ts';

const describe = (errors: ServiceErrors, correlationId: unknown): string => {
  if (Array.isArray(errors)) return JSON.stringify({ correlationId, errors: errors.map(({ code, message }) => ({ code, message })) });
  const { message, name, stack, config } = errors;
  return JSON.stringify({ correlationId, message, name, stack, url: config?.url, method: config?.method });
};

/** What may be told of a session: never its id or its token. */
const harmless = (session: UserInfo) =>
  pick(session, ['language', 'targetInfrastructure', 'geoId', 'targetSystem', 'application', 'alias']);

/** What the flows' services share: the way out, the way of a failure, and the session's data. */
export class ApiClientBase<State extends UserRootState = UserRootState> {
  protected _store?: { getState: () => State };

  setStore(store: { getState: () => State }): void {
    this._store = store;
  }

  /** Whether the service has dealt with the failure, so that the flow goes on. */
  handleError(_errors: ServiceErrors): boolean {
    return false;
  }

  /** Answers the operation's data as it came, or the whole envelope. Throws the failure's `ServiceErrors`. */
  async requestWrapper({ operationConfig, payload, skipError, ...request }: RequestWrapperOptions): Promise<unknown> {
    const { endpoint = '', url: path, headers, mockedResponse } = operationConfig;
    if (Environment.USE_API_MOCKS) return mockedResponse;
    const url = endpoint + path;
    try {
      return await CommunicationEngine.post({ ...request, url, headers, data: payload });
    } catch (failure) {
      const errors = failure instanceof TransportFailure ? failure.errors : toErrorRecord(failure);
      const record = { name: url, message: describe(errors, request.metaData?.correlationId), stack: new Error(url).stack };
      if (skipError || this.handleError(errors)) Logger.logError('ApiServiceBase', 'Silent Error', record);
      else ErrorHub.postError(ErrorTopic.FATAL, record, errors);
      // Callers read the service's codes.
      throw errors;
    }
  }

  getZvlMetaData(): ZvlMetadata {
    const { stored, live } = this.#readSession();
    if (!Environment.RN_DEBUG) {
      console.log('Call ApiServiceBase.getZvlMetaData getSessionInfo.nativeSessionInfo', harmless(live));
      console.log('Call ApiServiceBase.getZvlMetaData store.userInfo.cachedSessionInfo', harmless(stored));
    }
    const session = { ...stored, ...live };
    const text = JSON.stringify(harmless(session));
    if (!session.sessionId) Logger.logError('ApiServiceBase.getZvlMetaData SessionId undefined', text);
    if (!session.alias) Logger.logError('ApiServiceBase.getZvlMetaData alias undefined', text);
    return toZvlMetadata(session);
  }

  getZvlMetaDataV2(): ZvlMetadataV2 {
    const { stored, live } = this.#readSession();
    return toZvlMetadataV2({ ...stored, ...live });
  }

  /** The customer number; not a number when there is none. */
  getCis(): number {
    return Number.parseInt(this._store?.getState().appState.user.userInfo.numCis ?? '', 10);
  }

  /** The user as stored at launch, and what the host says of the session right now. */
  #readSession(): { stored: UserInfo; live: UserInfo } {
    return {
      stored: this._store?.getState().appState.user.userInfo ?? {},
      live: NativeBridgeSession.getSessionInfo() ?? {},
    };
  }
}
