import { groupBy } from 'es-toolkit';
import type { UpcomingPayment } from '#state/payments/types.ts';

/** The payments below the names of their days, which stand in the order of their first payments. */
export const getPaymentsSectionsByDate = (
  payments: readonly UpcomingPayment[],
  toDayName: (dueDate: string) => string,
): (string | UpcomingPayment)[] => Object.entries(groupBy(payments, ({ dueDate }) => toDayName(dueDate))).flat(2);
