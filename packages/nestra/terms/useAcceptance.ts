import { noop } from 'es-toolkit';
import { useRef } from 'react';
import { Refusal, toOutcome } from '#service/ChangeOutcome.ts';
import { NestraService } from '#service/NestraService.ts';
import type { NestraRequests } from '#service/requests.ts';

/** The customer's word on the terms, which is sent while they authenticate. */
export const useAcceptance = (terms: NestraRequests['SetDocumentAsAccepted']) => {
  const latest = useRef<Promise<void>>(undefined);

  const ask = async () => {
    const { documentsStatus } = await NestraService.setDocumentAsAcceptedOperation(terms);
    return { success: documentsStatus[0]?.accepted ?? false };
  };
  const send = async () => {
    const result = await toOutcome(ask());
    if (result.outcome !== 'done') throw result.outcome === 'refused' ? result.error : new Refusal({});
  };
  const accept = () => {
    latest.current = send();
    latest.current.catch(noop); // heard when it is needed
    return latest.current;
  };
  /** Waits for the acceptance. One that has failed is sent anew; its second failure is the caller's. */
  const ensureAccepted = async () => latest.current?.catch(accept);
  return { accept, ensureAccepted };
};
