import { isDateBetween } from '@vantor/core/utilities';
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { useSelectedBar } from '#charts/card/main-value/useSelectedBar.ts';
import { useDetailsSide } from '#charts/useDetailsSide.ts';
import { DetailsViewMode } from '#enums/DetailsViewMode.ts';
import { getUpcomingPaymentsCollection } from '#state/payments/selectors.ts';
import type { UpcomingPayment } from '#state/payments/types.ts';

/** What is still to be paid on the selected day or in the selected week. */
export const useUpcomingPaymentsByDay = (): UpcomingPayment[] => {
  const payments = useSelector(getUpcomingPaymentsCollection);
  const isIncome = useDetailsSide() === DetailsViewMode.INCOME;
  const { date, extraData } = useSelectedBar() ?? {};
  const endDate = extraData?.endDate ?? date;
  return useMemo(
    () => (date && endDate && !isIncome ? payments.filter(({ dueDate }) => isDateBetween(dueDate, date, endDate)) : []),
    [payments, date, endDate, isIncome],
  );
};
