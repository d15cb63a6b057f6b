import { range } from 'es-toolkit';
import { accountProperty } from './accountProperty.ts';
import type { UpcomingPayment, UpcomingPaymentTechnicalDetail } from './contracts.ts';
import { currentCycle, type Customer } from './Customer.ts';
import { endOf, inForce } from './cycles.ts';
import { MAIN, ownAccounts } from './data/accounts.ts';
import { SEVERAL } from './data/categories.ts';
import { timeText, today } from '../days.ts';
import { type Expected, expectedOn } from './life.ts';
import type { Language } from '../words.ts';

const DUE_DATE = { pt: 'Data prevista', en: 'Due date' } as const;

/** What the bank's app needs to open the order; the numbers of accounts and cards are the bank's own. */
const technicalDetail = ({ order, accountId }: Expected): UpcomingPaymentTechnicalDetail => {
  const accountNumber = ownAccounts.find(({ id }) => id === accountId)?.number;
  const technicalDetailByType = {
    payment: { schedulingId: 88012, accountSequence: accountId },
    directDebit: { authorizationNumber: 10734455, accountNumber },
    transfer: { transferScheduleId: 'T-5520', accountSequence: accountId },
    creditCardPayment: { cardAccountNumber: accountNumber, pan: '4518' },
    loanPayment: { accountNumber, accountProduct: '071', accountSequence: accountId },
  };
  return order ? { type: order, technicalDetailByType } : { type: 'NoDetail' };
};

const idOf = ({ day, name }: Expected) => `${day}-${name}`;

/** There is always something that leaves the account tonight. */
const dueToday = (): Expected => ({
  name: 'Mesada da Leonor',
  day: today(),
  cents: -2000,
  accountId: MAIN,
  categoryId: SEVERAL,
  order: 'Transfer',
});

/** What is still to be paid in the current cycle and in the two after it, the next one first. */
export const expectedPayments = (customer: Customer, accountIds: readonly string[] = []): Expected[] => {
  const { paydays, flags, removedForecasts } = customer;
  if (customer.hasNothingDue) return [];
  const current = currentCycle(customer);
  const analysed = inForce(customer.analysed, current).accountIds;
  const laterDays = range(today() + 1, endOf(paydays, current + 2) + 1);
  return [dueToday(), ...laterDays.flatMap((day) => expectedOn(day, today()))]
    .filter(({ accountId }) => analysed.includes(accountId) && (accountIds.length === 0 || accountIds.includes(accountId)))
    .filter((expected) => expected.order || (flags.isForecastActive && !removedForecasts.has(idOf(expected))));
};

export const toUpcomingPayment =
  (language: Language) =>
  (expected: Expected): UpcomingPayment => {
    const { name, day, cents, accountId, categoryId, order } = expected;
    return {
      paymentId: idOf(expected),
      accountId,
      categoryId,
      dueDate: timeText(day),
      numberOfDaysUntilPayment: day - today(),
      amount: cents / 100,
      isForecast: order === undefined,
      description: name,
      properties: [{ type: 'Date', label: DUE_DATE[language], value: timeText(day) }, accountProperty(accountId, language)],
      technicalDetail: technicalDetail(expected),
    };
  };
