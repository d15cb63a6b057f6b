import { getUTCDate } from '@vantor/core/utilities';
import { sumBy } from 'es-toolkit';
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { getCurrentCycleId } from '#state/base/selectors.ts';
import { selectEndDateByCycle } from '#state/cycles/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getUpcomingPaymentsCollection } from '#state/payments/selectors.ts';
import type { UpcomingPayment } from '#state/payments/types.ts';

const getEndOfCurrentCycle = (state: DmmRootState) => selectEndDateByCycle(state, { cycleId: getCurrentCycleId(state) });
const sumOf = (payments: UpcomingPayment[]) => sumBy(payments, ({ amount }) => amount);

export interface DuePayments {
  totalAmount: number;
  /** The payments that are due first, on one day. */
  next?: { date: string; debits: number; amount: number };
}

/** What is still to be paid in the cycle in progress, whichever one is selected. */
export const useSchedulePayments = (): DuePayments => {
  const collection = useSelector(getUpcomingPaymentsCollection);
  const endDate = useSelector(getEndOfCurrentCycle);
  return useMemo(() => {
    const payments = endDate ? collection.filter(({ dueDate }) => getUTCDate(dueDate) <= getUTCDate(endDate)) : [];
    const nextDate = payments[0]?.dueDate;
    const debits = payments.filter(({ dueDate }) => dueDate === nextDate);
    return { totalAmount: sumOf(payments), next: nextDate ? { date: nextDate, debits: debits.length, amount: sumOf(debits) } : undefined };
  }, [collection, endDate]);
};
