export { ApiClientBase } from './ApiClientBase.ts';
export { CommunicationEngine } from './CommunicationEngine.ts';
export { type LateOutcome, lateOutcomes } from './lateOutcomes.ts';
export type { OperationConfig, RequestWrapperOptions } from './RequestWrapperOptions.ts';
export { type FailureDescription, type ServiceError, type ServiceErrors, SESSION_ENDED, TransportFailure } from './TransportFailure.ts';
export type { ZvlMetadata, ZvlMetadataV2 } from './ZvlMetadata.ts';
