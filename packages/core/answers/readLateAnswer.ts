import { type GenericSchema, type InferOutput, safeParse } from 'valibot';
import { TransportFailure } from '#api/TransportFailure.ts';

const throwErrors = (failure: unknown): never => {
  throw failure instanceof TransportFailure ? failure.errors : failure;
};

/** What `onLeft` is given, as the call would have answered it. Nothing is logged or reported: whoever asked has gone. */
export const readLateAnswer = async <Reply extends GenericSchema<unknown, unknown>>(
  reply: Reply,
  answer: Promise<unknown>,
): Promise<InferOutput<Reply>> => {
  const { typed, output } = safeParse(reply, await answer.catch(throwErrors));
  if (typed) return output;
  throw new TypeError('The answer has another form');
};
