export { AuthErrors } from './AuthErrors.ts';
export { type ChangeOutcome, Refusal } from './ChangeOutcome.ts';
export { nestraOperationKeys } from './nestraOperationKeys.ts';
export { nestraOperations } from './nestraOperations.ts';
export { NestraService, type RequestMetaData } from './NestraService.ts';
export type * from './replies/index.ts';
export { type NestraRequests, nestraRequests } from './requests.ts';
export { tellRefusal } from './tellRefusal.ts';
