import { sumBy } from 'es-toolkit';
import { type Operations, ServiceError } from '../../operation.ts';
import { accountProperty } from '../accountProperty.ts';
import { type Entry, entriesOf } from '../analyse.ts';
import { accept } from '../commands.ts';
import type {
  OperationProperty,
  PaymentDayCyclesForecastReply,
  SubscriptionReply,
  UpcomingPayment,
  UpcomingPaymentsReply,
} from '../contracts.ts';
import { currentCycle } from '../Customer.ts';
import { changePayday, chooseForAll, cycleOf, endOf, startOf, usualPayday } from '../cycles.ts';
import { type Standing, standing } from '../data/habits.ts';
import { timeText, today } from '../../days.ts';
import type { Expected } from '../life.ts';
import { logo } from '../pictures.ts';
import { filteredSideEffect } from '../sideEffects.ts';
import { toTransaction } from '../toTransaction.ts';
import { expectedPayments, toUpcomingPayment } from '../upcoming.ts';
import { accountFilter, changes, flag, number, readsPayload, starts, texts, type Visit } from '../visit.ts';

const DAYS = 31;

/** A day of the month, as a payday has to be one. */
export const readPayday = (payday: number): number => {
  if (Number.isInteger(payday) && payday >= 1 && payday <= DAYS) return payday;
  throw new ServiceError('INVALID_PAYDAY', 'A payday is a day from 1 to 31');
};

/** What each payday would make of the current cycle and the next one. */
const paydayForecast = ({ customer }: Visit): PaymentDayCyclesForecastReply => {
  const current = currentCycle(customer);
  return {
    paydayCyclesForecastCollection: Array.from({ length: DAYS }, (_, index) => {
      const paydays = changePayday(customer.paydays, current, index + 1);
      return {
        cycleRenewalDay: index + 1,
        isNextCycle: cycleOf(paydays, today()) > current,
        currentStartDate: timeText(startOf(paydays, current)),
        currentEndDate: timeText(endOf(paydays, current)),
        nextStartDate: timeText(startOf(paydays, current + 1)),
        nextEndDate: timeText(endOf(paydays, current + 1)),
      };
    }),
  };
};

const HISTORY_LABEL = { pt: 'Movimentos', en: 'Transactions' } as const;
const HISTORY = 3;

const upcoming = (visit: Visit): UpcomingPaymentsReply => {
  const { customer, language } = visit;
  const payments = expectedPayments(customer, accountFilter(visit));
  const entries = entriesOf(customer);
  /** What an estimate follows from. */
  const history = ({ name, accountId }: Expected): OperationProperty => ({
    type: 'TransactionsHistory',
    label: HISTORY_LABEL[language],
    value: entries
      .filter((entry) => entry.description === name && entry.accountId === accountId)
      .slice(-HISTORY)
      .map((entry) => toTransaction(visit, entry)),
  });
  const toPayment = (expected: Expected): UpcomingPayment => {
    const payment = toUpcomingPayment(language)(expected);
    return payment.isForecast ? { ...payment, properties: [...(payment.properties ?? []), history(expected)] } : payment;
  };
  return {
    upcomingPayments: payments.map(toPayment),
    upcomingAmount: sumBy(payments, ({ cents }) => cents) / 100,
    hasAtLeastOneUpcomingPaymentError: customer.hasFailedPayment,
    hasSeenForecastPaymentDetailDisclaimer: customer.flags.hasSeenForecastDisclaimer,
  };
};

/** What comes back and was paid at least once. */
const toSubscriptions =
  (visit: Visit, entries: Entry[]) =>
  ({ name, subscription, accountId }: Standing): SubscriptionReply[] => {
    const payments = entries.filter(({ brand }) => brand === name).toReversed();
    const [last] = payments;
    if (!subscription || !last) return [];
    return [
      {
        clientSubscriptionId: name,
        name,
        logo: logo(name),
        amount: -last.cents / 100,
        ...subscription,
        properties: [accountProperty(accountId, visit.language)],
        transactions: payments.map((entry) => toTransaction(visit, entry)),
      },
    ];
  };

/** What the first subscriptions of some customers lack. */
const GAPS = [{ logo: undefined }, { transactions: [] }];

const subscriptions = (visit: Visit): SubscriptionReply[] => {
  const { customer } = visit;
  if (customer.subscriptions === 'none') return [];
  const found = standing.flatMap(toSubscriptions(visit, entriesOf(customer, accountFilter(visit))));
  return customer.subscriptions === 'sparse' ? found.map((subscription, index) => ({ ...subscription, ...GAPS[index] })) : found;
};

/** What estimated payments count in. */
const readPaymentsAgain = () => [
  filteredSideEffect('GetUpcommingPayments'),
  filteredSideEffect('GetAggregatesPaginated', { numberOfCyclesRequested: 1 }),
];

export const paymentOperations: Operations = {
  GetPaymentDayCyclesForecast: readsPayload(paydayForecast),
  GetSubscriptions: readsPayload((visit) => ({ subscriptions: subscriptions(visit) })),
  GetUpcommingPayments: readsPayload(upcoming),

  ExcludeUpcomingPayment: changes(({ customer, data }) => {
    for (const id of texts(data, 'forecastIds')) customer.removedForecasts.add(id);
    return { sideEffectOperations: readPaymentsAgain() };
  }),
  SetForecastVisibility: changes(({ customer: { flags } }) => {
    flags.isForecastActive = !flags.isForecastActive;
    return { sideEffectOperations: readPaymentsAgain() };
  }),
  SetForecastPaymentDetailDisclaimerFlag: changes(({ customer }) => {
    customer.flags.hasSeenForecastDisclaimer = true;
  }),

  SetPayday: starts((visit) => {
    const { customer, data } = visit;
    const payday = readPayday(number(data, 'payday'));
    const isForAll = flag(data, 'isToAlterPreviousCycles');
    return accept(visit, () => {
      customer.paydays = isForAll ? chooseForAll(usualPayday(payday)) : changePayday(customer.paydays, currentCycle(customer), payday);
      return { sideEffectOperations: [filteredSideEffect('GetDmm')] };
    });
  }),
};
