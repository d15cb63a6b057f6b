export { ApiClientBase } from './ApiClientBase.ts';
export { CommunicationEngine } from './CommunicationEngine.ts';
export type { OperationConfig, RequestWrapperOptions } from './RequestWrapperOptions.ts';
export type { FailureDescription, ServiceError, ServiceErrors } from './TransportFailure.ts';
export type { ZvlMetadata, ZvlMetadataV2 } from './ZvlMetadata.ts';
