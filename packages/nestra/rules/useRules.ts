import { useSelector } from 'react-redux';
import type { RecurringScheduleTransfer } from '#records/types.ts';
import { selectSelectedVault } from '#state/selectors.ts';

const NONE: RecurringScheduleTransfer[] = [];

/** Those of the selected vault. */
export const useRules = (): readonly RecurringScheduleTransfer[] => useSelector(selectSelectedVault)?.recurringScheduleTransfers ?? NONE;
