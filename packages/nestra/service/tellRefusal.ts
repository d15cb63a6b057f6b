import { ErrorHub, ErrorTopic } from '@vantor/core/errors';
import type { Refusal } from './ChangeOutcome.ts';

/** Tells the customer why something isn't done, where no authentication does; the flow goes on. */
export const tellRefusal = ({ code, errorMessage }: Refusal): void =>
  ErrorHub.postError(ErrorTopic.ERROR, { name: code, code, message: errorMessage });
