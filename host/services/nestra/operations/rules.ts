import { isEqual } from 'es-toolkit';
import { type Day, dayOf, dayOfMonth, monthOf, readDay, today } from '../../days.ts';
import { type Operations, ServiceError } from '../../operation.ts';
import { checkAuthentication } from '../checkAuthentication.ts';
import type { NestraRequests, Reply } from '../contracts.ts';
import { addEvent, commissionOf, toCents, toEuros } from '../money.ts';
import { getProcess, getSimulation } from '../process.ts';
import { refuse } from '../Refusal.ts';
import { ruleEvents, runRules } from '../rules.ts';
import type { Customer, Process, Rule, Vault } from '../types.ts';
import { createVault, findAccount, findVault } from '../vaults.ts';
import { answers, changes } from '../visit.ts';

const NEW_RULE: readonly Process['operation'][] = ['ScheduleRecurringDeposit', 'DepositAndCreateGoal'];

const readRule = ({ ruleType, periodicityType, amount, firstTransferDate }: NestraRequests['ScheduleTransferSimulation']): Rule => {
  const firstDay = readDay(firstTransferDate) ?? 0;
  const isType = ruleType === 'Custom' || ruleType === 'Salary';
  const isPeriodicity = periodicityType === 'Weekly' || periodicityType === 'Monthly';
  const cents = toCents(amount);
  if (!isType || !isPeriodicity || cents <= 0) throw new ServiceError('BAD_REQUEST', 'There is no such rule');
  if (firstDay < today()) refuse('Escolha uma data que ainda não passou', 'Choose a date that hasn’t passed');
  return { type: ruleType, periodicity: periodicityType, cents, firstDay };
};

const findRule = (customer: Customer, { accountId, vaultId, ruleType }: NestraRequests['InitChangeRecurringScheduleTransfer']) => {
  const vault = findVault([findAccount(customer, accountId)], vaultId);
  const rule = vault.rules.find(({ type }) => type === ruleType);
  if (!rule) return refuse('Este objetivo já não tem esta regra', 'This goal doesn’t have this rule any more');
  return { vault, rule };
};

const checkIsOnly = (vault: Vault | undefined, { type }: Rule) => {
  if (vault?.rules.some((rule) => rule.type === type)) refuse('Este objetivo já tem uma regra destas', 'This goal has such a rule already');
};

/** Whole months from one day to another. */
const monthsBetween = (from: Day, to: Day): number => monthOf(to) - monthOf(from) - (to < dayOf(monthOf(to), dayOfMonth(from)) ? 1 : 0);

export const ruleOperations: Operations = {
  CalculateSuggestions: answers('CalculateSuggestions', ({ data }): Reply<'suggestionsReply'> => {
    const start = readDay(data.startDate ?? '') ?? today();
    const end = readDay(data.targetDate) ?? start;
    const share = (times: number) => Math.ceil(toCents(data.targetAmount) / Math.max(times, 1)) / 100;
    return { needValuePerWeek: share(Math.floor((end - start) / 7)), needValuePerMonth: share(monthsBetween(start, end)) };
  }),

  ScheduleTransferSimulation: answers('ScheduleTransferSimulation', ({ customer, data }): Reply<'scheduleSimulationReply'> => {
    const process = getProcess(customer, NEW_RULE);
    const { vault, account } = process;
    const rule = readRule(data);
    checkIsOnly(vault, rule);
    if (!vault && !data.newVaultInformation) throw new ServiceError('BAD_REQUEST', 'The rule has no vault');
    process.simulated = { cents: rule.cents, other: account, newVault: data.newVaultInformation, rule };
    return {
      information: { currency: 'EUR', commissions: toEuros(commissionOf(account)), ...(vault && { creditVault: { id: vault.id } }) },
    };
  }),

  CreateRecurringScheduleTransfer: changes('CreateRecurringScheduleTransfer', ({ customer, data }) => {
    const process = getProcess(customer, NEW_RULE);
    const { newVault, ...simulation } = getSimulation(process);
    const rule = readRule(data);
    const isShown = isEqual([rule, data.vaultId, data.newVaultInformation], [simulation.rule, process.vault?.id, newVault]);
    if (!isShown) refuse('Esta não é a regra que viu', 'This isn’t the rule that you have seen');
    checkIsOnly(process.vault, rule);
    checkAuthentication(customer, data, { transaction: 'ScheduleTransfer', cents: rule.cents });
    delete customer.process;
    const { account } = process;
    const created = newVault && ({ type: 'GenericVault', name: newVault.description, categoryId: newVault.category } as const);
    const vault = process.vault ?? (created && createVault(customer, account, created));
    if (!vault) throw new ServiceError('INTERNAL', 'The rule has no vault');
    vault.rules.push(rule);
    addEvent(vault, ruleEvents[rule.type].created);
    runRules(account, vault, today(), [rule]);
    return { creditVault: { id: vault.id } };
  }),

  InitChangeRecurringScheduleTransfer: changes('InitChangeRecurringScheduleTransfer', ({ customer, data }) => {
    const { vault } = findRule(customer, data);
    customer.process = { operation: 'ChangeRule', account: findAccount(customer, data.accountId), vault };
  }),

  ChangeRecurringScheduleTransfer: changes('ChangeRecurringScheduleTransfer', ({ customer, data }) => {
    getProcess(customer, ['ChangeRule']);
    const { vault, rule } = findRule(customer, data);
    const cents = toCents(data.amount);
    if (cents <= 0) throw new ServiceError('BAD_REQUEST', 'There is no such rule');
    checkAuthentication(customer, data, { transaction: 'EditScheduleTransfer', cents });
    delete customer.process;
    rule.cents = cents;
    addEvent(vault, ruleEvents[rule.type].edited);
  }),

  CancelRecurringScheduleTransfer: changes('CancelRecurringScheduleTransfer', ({ customer, data }) => {
    const { vault, rule } = findRule(customer, data);
    checkAuthentication(customer, data, { transaction: 'CancelScheduleTransfer' });
    vault.rules = vault.rules.filter((other) => other !== rule);
    addEvent(vault, ruleEvents[rule.type].deleted);
  }),
};
