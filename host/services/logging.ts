import { fields, type Operations } from './operation.ts';

export const loggingOperations: Operations = {
  WriteApplicationalLogging: ({ data }) => {
    fields(data, { channel: 'text', logs: 'list' });
    return { data: { success: true } };
  },
};
