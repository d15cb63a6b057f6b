import { noop } from 'es-toolkit';
import { DMMService } from '#service/DMMService.ts';

/** The customer isn't asked about these transactions again. The service itself tells of a failure. */
export const markViewed = () => void DMMService.setOffCycleTransactionsViewed().catch(noop);
