import { Platform } from '@component-factory/base/platform';
import { getReadableVersion, getSystemVersion } from 'react-native-device-info';
import { Environment } from '#config/Environment.ts';
import { toErrorRecord } from '#errors/HubErrorRecord.ts';
import { whileOpen } from '#utilities/launch.ts';
import { BaseCommunicationEngine, type RequestHeaders } from './BaseCommunicationEngine.ts';
import { getAccessToken, type UserStore } from './getAccessToken.ts';
import type { RequestMetaData, RequestWrapperOptions } from './RequestWrapperOptions.ts';

export interface Post extends Pick<RequestWrapperOptions, 'onLeft'> {
  url: string;
  data: unknown;
  headers: RequestHeaders;
  pagination?: object;
  metaData?: RequestMetaData;
  /** Answer the whole envelope; a page of a list always comes so. */
  shouldReturnMetadata?: boolean;
}

let store: UserStore | undefined;
const NEVER = new AbortController().signal;

const getAuthHeader = async (known?: string): Promise<{ Authorization?: string }> => {
  const token = known || (await getAccessToken('CommunicationEngine', store));
  return token ? { Authorization: `Bearer ${token}` } : {};
};

const getBaseMetadata = () => ({
  origin: {
    id: 'QRM-VantorModule',
    name: 'OrvalistvqVantor',
    version: getReadableVersion(),
    platform: `${Platform.is('ios') ? 'ios' : 'android'}-${getSystemVersion()}`,
  },
});

/** The module's one door to the bank's gateway. */
export const CommunicationEngine = {
  setStore: (newStore: UserStore): void => {
    store = newStore;
  },

  /** Rejects with a `TransportFailure`. */
  post: ({ url, data, headers: given, pagination, metaData, shouldReturnMetadata, onLeft }: Post): Promise<unknown> =>
    whileOpen(async (end) => {
      const body = { data, metadata: { ...getBaseMetadata(), ...metaData }, pagination };
      const headers = {
        ...given,
        ...(await getAuthHeader(metaData?.authenticationValue)),
        'Accept-Encoding': 'gzip',
        Connection: 'keep-alive',
      };
      if (end.aborted) return undefined;
      const send = async (until: AbortSignal) => {
        const answer = await BaseCommunicationEngine.postRaw(url, body, { headers, end: until });
        return shouldReturnMetadata || pagination ? answer : answer.data;
      };
      if (!onLeft) return send(end);
      const answer = send(NEVER);
      const leave = () => onLeft(answer);
      end.addEventListener('abort', leave);
      return answer.finally(() => end.removeEventListener('abort', leave));
    }),

  /** Answers whether the batch arrived; never rejects. */
  sendLogs: async (data: object): Promise<boolean> => {
    const url = `${Environment.DXP_BASE_URL ?? ''}/api/rpc/WriteApplicationalLogging`;
    try {
      await whileOpen(async (end) => {
        const headers = {
          'Ocp-Apim-Subscription-Key': Environment.DXP_APIM_SUBSCRIPTION_KEY,
          Accept: Environment.DXP_APIM_ACCEPT_HEADER,
          ...(await getAuthHeader()),
        };
        return BaseCommunicationEngine.postRaw(url, { data }, { headers, end });
      });
      return true;
    } catch (error) {
      console.log('CommunicationEngine Error sending logs:', toErrorRecord(error));
      return false;
    }
  },
};
