import { accountProperty } from './accountProperty.ts';
import type { Entry } from './analyse.ts';
import { categoryName, customOf } from './categories.ts';
import type { DmmTransaction } from './contracts.ts';
import { currentCycle, cyclesOf } from './Customer.ts';
import { cycleId, endOf, startOf } from './cycles.ts';
import { monthNumber, timeText } from '../days.ts';
import { logo } from './pictures.ts';
import type { Visit } from './visit.ts';

const LABELS = {
  cycle: { pt: 'Ciclo do movimento', en: 'Cycle' },
  date: { pt: 'Data do movimento', en: 'Transaction date' },
  bookingDate: { pt: 'Data de lançamento', en: 'Booking date' },
} as const;

/** A movement as the module knows it. */
export const toTransaction = ({ customer, language }: Pick<Visit, 'customer' | 'language'>, entry: Entry): DmmTransaction => {
  const { id, accountId, day, minute, cents, description, brand, categoryId, source, tagIds, excluded, cycle, group } = entry;
  const { paydays } = customer;
  const hasNext = cycle <= currentCycle(customer);
  const hasPrevious = cycle > (cyclesOf(customer).at(-1) ?? cycle);
  return {
    id,
    accountId,
    code: '8054',
    description,
    amount: cents / 100,
    currency: 'EUR',
    date: timeText(day),
    dateWithTime: timeText(day, minute),
    customerFacingDate: timeText(day),
    customerFacingDateTime: timeText(day, minute),
    cycleId: cycleId(cycle),
    ...(hasPrevious && { previousCycleId: cycleId(cycle - 1) }),
    ...(hasNext && { nextCycleId: cycleId(cycle + 1) }),
    isMovableToPreviousCycle: hasPrevious,
    isMovableToNextCycle: hasNext,
    categoryId,
    category: {
      categoryId,
      name: categoryName(customer, categoryId, language),
      type: customOf(customer, categoryId) ? 'Personalized' : 'Canonical',
      group,
      source,
    },
    excludedFromAnalysis: excluded !== undefined,
    ...(excluded && { excludedFromAnalysisReason: excluded }),
    tagIds,
    ...(brand && { brandId: brand, brandLogo: logo(brand) }),
    properties: [
      accountProperty(accountId, language),
      {
        type: 'TransactionCycle',
        label: LABELS.cycle[language],
        value: {
          cycleMonth: monthNumber(cycle),
          startDateUtc: timeText(startOf(paydays, cycle)),
          endDateUtc: timeText(endOf(paydays, cycle)),
        },
      },
      { type: 'Date', label: LABELS.date[language], value: timeText(day) },
      { type: 'Date', label: LABELS.bookingDate[language], value: timeText(day) },
    ],
  };
};
