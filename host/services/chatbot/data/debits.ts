import { dayOf, monthOf, timeText, today } from '../../days.ts';
import type { DirectDebitItem } from '../contracts.ts';
import { logo } from './picture.ts';

const MAIN = '045120873310';
const HOME = '045120873328';

type Debit = readonly [
  entity: string,
  account: string,
  mandate: string,
  dayOfMonth: number,
  amount: string,
  picture: number,
  others?: Partial<DirectDebitItem>,
];
/** Nothing was taken yet. */
const isNew = { hasNextDebitDate: false, hasLastDebitDate: false };

const active: readonly Debit[] = [
  ['Rede Fibra Móvel', HOME, '10048211973', 8, '54,99', 2, { logo: logo('telecom', 265) }],
  ['Seguro automóvel', MAIN, '10039920418', 15, '31,20', 4],
  ['Ginásio Maré', MAIN, '10052718840', 3, '34,90', 9, isNew],
  ['Clínica Dentária Boavista', HOME, '10060033127', 22, '18,00', 10],
];
const inactive: readonly Debit[] = [
  ['Revista Horizonte', MAIN, '10021450066', 12, '6,50', 9],
  ['Alarmes Norte', HOME, '10018873921', 20, '27,40', 1],
];

const toItem = (isActive: boolean) => {
  const month = monthOf(today());
  return ([entityName, accountNumber, sepaNumAut, dayOfMonth, amount, categoryCode, others]: Debit): DirectDebitItem => ({
    entityName,
    accountNumber,
    sepaNumAut,
    hasNextDebitDate: isActive,
    ...(isActive && { nextDebitDate: timeText(dayOf(month + 1, dayOfMonth)), nextDebitAmount: amount }),
    hasLastDebitDate: true,
    lastDebitDate: timeText(dayOf(month - (isActive ? 1 : 4), dayOfMonth)),
    lastDebitAmount: amount,
    currency: 'EUR',
    categoryCode,
    ...others,
  });
};

export const activeDebits = (): DirectDebitItem[] => active.map(toItem(true));
export const inactiveDebits = (): DirectDebitItem[] => inactive.map(toItem(false));
