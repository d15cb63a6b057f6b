import type { ServiceError } from '#api/TransportFailure.ts';

/** What the service itself says of a call that failed. Without it nobody knows what was done: the answer was lost, or can't be read. */
export const getRefusal = (failure: unknown): ServiceError | undefined =>
  Array.isArray(failure) ? (failure as ServiceError[])[0] : undefined;
