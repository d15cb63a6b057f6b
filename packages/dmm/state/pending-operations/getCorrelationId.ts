import type { CommandReply } from '#service/replies/operations.ts';

/** The id by which the server works on a command; a refused command throws. */
export const getCorrelationId = ({ metadata }: CommandReply): string => {
  if (!metadata.success) throw new Error('The service refused the change');
  return metadata.correlationId;
};
