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

export interface RequestWrapperOptions {
  operationConfig: OperationConfig;
  payload: object;
  /** Told to the gateway with the call. */
  metaData?: { readonly [field: string]: unknown };
  pagination?: object;
  /** A failure is only logged: the flow goes on. */
  skipError?: boolean;
  /** Answer the whole envelope; a page of a list always comes so. */
  shouldReturnMetadata?: boolean;
}
