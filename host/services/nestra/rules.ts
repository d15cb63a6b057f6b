import { type Day, dayOf, dayOfMonth, monthOf } from '../days.ts';
import { canGive, transfer } from './money.ts';
import { timeOf } from './time.ts';
import type { Account, Rule, Vault } from './types.ts';

/** The events of a rule's life. */
export const ruleEvents = {
  Custom: {
    created: 'ScheduleTransferCreated',
    edited: 'ScheduleTransferEdited',
    deleted: 'ScheduleTransferDeleted',
    received: 'ScheduleTransferReceived',
  },
  Salary: { created: 'SalaryDayCreated', edited: 'SalaryDayEdited', deleted: 'SalaryDayDeleted', received: 'SalaryDayReceived' },
} as const;

const MORNING = 6 * 60;

const isDue = ({ periodicity, firstDay }: Rule, day: Day): boolean => {
  if (day < firstDay) return false;
  if (periodicity === 'Weekly') return (day - firstDay) % 7 === 0;
  return day === dayOf(monthOf(day), dayOfMonth(firstDay));
};

/** Carries out what is due on a day, as far as the account has the money. */
export const runRules = (account: Account, vault: Vault, day: Day, rules = vault.rules): void => {
  for (const rule of rules)
    if (isDue(rule, day) && canGive(account, rule.cents))
      transfer({ from: account, to: vault, cents: rule.cents, at: timeOf(day, MORNING), type: ruleEvents[rule.type].received });
};
