import { getBrand, getBuildNumber, getDeviceId, getDeviceType, getModel, getVersion } from 'react-native-device-info';
import { CommunicationEngine } from '#api/CommunicationEngine.ts';
import { FirebaseEventGenericError } from '#bridges/analytics.ts';
import { Environment } from '#config/Environment.ts';
import { toErrorRecord } from '#errors/HubErrorRecord.ts';
import { keepSecret, maskSecrets } from '#errors/secrets.ts';
import type { CoreStore } from '#state/CoreRootState.ts';
import type { UserInfo } from '#state/UserInfo.ts';
import type { LogEntry } from './LogEntry.ts';
import { LoggingEngine, type LogLevel } from './LoggingEngine.ts';
import { ReduxLogStore } from './ReduxLogStore.ts';

/** What the log says of the launch. */
type Launch = { flow?: string; userInfo?: UserInfo };

let engine: LoggingEngine | undefined;
let launch: Launch = {};

const describeDevice = () => ({
  brand: getBrand(),
  deviceId: getDeviceId(),
  deviceType: getDeviceType(),
  model: getModel(),
  version: getVersion(),
  buildNumber: getBuildNumber(),
});

const describeUser = ({ alias, numCis, company, language }: UserInfo = {}) => ({ alias, cis: numCis, company, language });

const toEntry = (context: string, text: string, error: unknown, immediateShip: boolean): LogEntry => {
  const message = maskSecrets(text);
  const { name, code, message: errorDescription, stack, componentName } = toErrorRecord(error);
  return {
    appVersion: getVersion(),
    operationName: `${Environment.ENVIRONMENT} | ${launch.flow} | ${context} ${componentName ? `| ${componentName}` : ''}`,
    message,
    errorDescription,
    stackTrace: stack ?? new Error(message).stack,
    errorCode: name ?? code, // a service's error has no name
    moreInfos: [
      { message: JSON.stringify({ device: describeDevice() }) },
      { message: JSON.stringify({ user: describeUser(launch.userInfo) }) },
    ],
    immediateShip,
  };
};

const log = (level: LogLevel, context: string, text: string, error?: unknown, immediateShip = true): void => {
  if (!engine) {
    console.warn('LoggingEngine not initialized. Store needs to be set first.');
    return;
  }
  if (Environment.RN_DEBUG) return;
  try {
    const entry = toEntry(context, text, error, immediateShip);
    engine.log(level, entry);
    const { operationName, message, errorCode, stackTrace } = entry;
    void FirebaseEventGenericError.dispatch({ operationName, message, errorCode, stackTrace });
  } catch (failure) {
    console.log('Error on logger: ', toErrorRecord(failure));
    console.log('Original error: ', toErrorRecord(error));
  }
};

/** Logging never fails for its caller. */
export const Logger = {
  setStore: (store: CoreStore): void => {
    engine = new LoggingEngine(new ReduxLogStore(store), 'channelVantor', () => 'ERROR', CommunicationEngine.sendLogs);
  },
  setAppProps: (props: Launch): void => {
    launch = props;
    keepSecret(props.userInfo?.sessionId, props.userInfo?.tokenOAuth);
  },
  shipWaiting: (): void => engine?.shipWaiting(),
  log,
  logError: (context: string, message: string, error?: unknown, immediateShip?: boolean) =>
    log('ERROR', context, message, error, immediateShip),
  logWarn: (context: string, message: string, error?: unknown, immediateShip?: boolean) =>
    log('WARN', context, message, error, immediateShip),
};
