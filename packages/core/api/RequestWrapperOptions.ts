import type { RequestHeaders } from './BaseCommunicationEngine.ts';

/** A remote operation, as a service's table names it. */
export interface OperationConfig {
  /** The path, which follows the service's address. */
  url: string;
  endpoint?: string;
  protocol: 'json/rpc';
  headers: RequestHeaders;
  /** What is answered in place of a call while the services are mocked. */
  mockedResponse?: unknown;
}

/** Told to the gateway with the call. */
export interface RequestMetaData {
  /** The access token, for services that want it in the body too; the header then takes the same. */
  authenticationValue?: string;
  readonly [field: string]: unknown;
}

export interface RequestWrapperOptions {
  operationConfig: OperationConfig;
  payload: object;
  metaData?: RequestMetaData;
  pagination?: object;
  /** A failure is only logged: the flow goes on. */
  skipError?: boolean;
  /** Answer the whole envelope; a page of a list always comes so. */
  shouldReturnMetadata?: boolean;
  /** For what changes money: once it is sent, it goes on when the launch ends, and its answer comes here. A failure is a `TransportFailure`. */
  onLeft?: (answer: Promise<unknown>) => void;
}
