import type { ServiceErrors } from '@vantor/core/api';
import { Refusal } from './ChangeOutcome.ts';
import { NestraService } from './NestraService.ts';
import { tellRefusal } from './tellRefusal.ts';

/** Tells that something couldn't be prepared, in the service's words if they are meant for customers; the flow goes on. */
export const tellFailure = (failure: unknown): void => {
  if (!NestraService.handleError(failure as ServiceErrors)) tellRefusal(new Refusal({}));
};
