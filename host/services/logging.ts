import { type Operations, ServiceError } from './operation.ts';

export const loggingOperations: Operations = {
  WriteApplicationalLogging: ({ data }) => {
    if (typeof data !== 'object' || data === null) throw new ServiceError('MISSING_FIELD', 'a batch of log entries is missing');
    return { data: { success: true } };
  },
};
