import type { GenericSchema, InferInput } from 'valibot';
import type { OperationConfig } from '#api/RequestWrapperOptions.ts';

/** A remote operation, with the form of its answer. */
export interface Operation<Reply extends GenericSchema<unknown, unknown> = GenericSchema<unknown, unknown>> extends OperationConfig {
  reply: Reply;
}

interface Gateway {
  endpoint?: string;
  /** The value of the "Accept" header, by which the gateway knows the service. */
  accept?: string;
  subscriptionKey?: string;
}

/** Makes the entries of a service's table: the server's own name, the form of the answer, and the answer while the services are mocked. */
export const createOperations = ({ endpoint, accept, subscriptionKey }: Gateway) => {
  const headers = { 'Ocp-Apim-Subscription-Key': subscriptionKey, Accept: accept };
  return <const Reply extends GenericSchema<unknown, unknown>>(
    name: string,
    reply: Reply,
    mockedResponse?: InferInput<Reply>,
  ): Operation<Reply> => ({ url: `/api/rpc/${name}`, endpoint, protocol: 'json/rpc', headers, reply, mockedResponse });
};
