import { type Operations, ServiceError } from '../../operation.ts';
import { checkAuthentication } from '../checkAuthentication.ts';
import type { Reply } from '../contracts.ts';
import { createPdf } from '../../createPdf.ts';
import { canGive, commissionOf, isVault, type Side, toCents, toEuros, transfer } from '../money.ts';
import { checkPlan } from '../plan.ts';
import { getProcess, getSimulation } from '../process.ts';
import { toAccount, toHistory, toVault } from '../records.ts';
import { refuse } from '../Refusal.ts';
import type { Account, Process, Vault, VaultEvent } from '../types.ts';
import { createVault, findAccount, findVault } from '../vaults.ts';
import { answers, changes } from '../visit.ts';

const SINGLE: readonly Process['operation'][] = ['Deposit', 'Withdrawal', 'EmergencyFundFirstDeposit', 'DepositAndCreateGoal'];
const SUGGESTIONS = [10, 20, 50, 100, 200];

/** Where money goes from and to; none for a vault that it will create. */
const sidesOf = ({ operation, vault }: Process, other: Side): { from?: Side; to?: Side } =>
  operation === 'Withdrawal' ? { from: vault, to: other } : { from: other, to: vault };

const checkMoney = (from: Side | undefined, cents: number) => {
  if (cents <= 0) throw new ServiceError('BAD_REQUEST', 'There is nothing to move');
  if (!from || !canGive(from, cents + commissionOf(from))) refuse('Não existe saldo suficiente', 'There isn’t enough money');
};

/** What a side would hold, in the form of its kind. */
const sideAfter = (name: 'credit' | 'debit', side: Side | undefined, change: number) => {
  if (side && !isVault(side)) return { [`${name}Account`]: { accountNumber: side.number } };
  return { [`${name}Vault`]: { id: side?.id ?? 0, balanceAfterTransaction: toEuros((side?.cents ?? 0) + change) } };
};

const historyOf = (event: VaultEvent | undefined, vault: Side, account: Account) =>
  event && isVault(vault) ? toHistory(event, vault.id, account) : undefined;

export const transferOperations: Operations = {
  InitTransferContext: answers('InitTransferContext', ({ customer, data, isSecondBrand }): Reply<'transferContextReply'> => {
    const { accountId, vaultId, operation } = data;
    const account = findAccount(customer, accountId);
    const isNew = operation === 'DepositAndCreateGoal';
    if (isNew) checkPlan(customer, isSecondBrand);
    const vault = isNew ? undefined : findVault([account], vaultId ?? 0);
    customer.process = { operation, account, vault };
    const canTake = ({ type, multiplier }: Vault) => type !== 'EmergencyFund' || multiplier !== undefined;
    const isOtherSide = (other: Vault) => other !== vault && (operation === 'Withdrawal' ? canTake(other) : other.cents > 0);
    return {
      accounts: customer.accounts.map(toAccount),
      vaults: account.vaults.flatMap((other, order) => (isOtherSide(other) ? [toVault(other, order)] : [])),
    };
  }),

  TransferAmountSuggestions: answers('TransferAmountSuggestions', ({ customer, data }): Reply<'amountSuggestionsReply'> => {
    const side = data.vaultId ? findVault(customer.accounts, data.vaultId) : findAccount(customer, data.accountId ?? 0);
    return { transferAmountSuggestions: SUGGESTIONS.filter((amount) => toCents(amount) <= side.cents) };
  }),

  ExecuteTransferSimulation: answers('ExecuteTransferSimulation', ({ customer, data }): Reply<'transferSimulationReply'> => {
    const process = getProcess(customer, SINGLE);
    const { account, operation } = process;
    const other = data.vaultId ? findVault([account], data.vaultId) : findAccount(customer, data.accountId ?? 0);
    const { newVaultInformation: newVault } = data;
    if (other === process.vault || (operation === 'DepositAndCreateGoal') !== !!newVault)
      throw new ServiceError('BAD_REQUEST', 'Money needs two sides');
    const cents = toCents(data.amount);
    const { from, to } = sidesOf(process, other);
    checkMoney(from, cents);
    process.simulated = { cents, other, newVault };
    return {
      information: {
        amount: toEuros(cents),
        commissions: toEuros(commissionOf(from, to)),
        isAccountingTransfer: !isVault(other),
        ...sideAfter('debit', from, -cents),
        ...sideAfter('credit', to, cents),
      },
    };
  }),

  ExecuteTransfer: changes('ExecuteTransfer', ({ customer, data }) => {
    const process = getProcess(customer, SINGLE);
    const { cents, other, newVault } = getSimulation(process);
    const { account } = process;
    checkMoney(sidesOf(process, other).from, cents);
    checkAuthentication(customer, data, { transaction: 'DomesticTransfer', cents });
    delete customer.process;
    const vault = newVault
      ? createVault(customer, account, { type: 'GenericVault', name: newVault.description, categoryId: newVault.category })
      : process.vault;
    const { from, to } = sidesOf({ ...process, vault }, other);
    if (!from || !to) throw new ServiceError('INTERNAL', 'Money needs two sides');
    const { debit, credit } = transfer({ from, to, cents });
    return {
      creditTransactionHistory: historyOf(credit, to, account),
      debitTransactionHistory: historyOf(debit, from, account),
    };
  }),

  SendTransferProof: answers('SendTransferProof', ({ customer, data, say }): Reply<'documentReply'> => {
    const { vaults } = findAccount(customer, data.accountId);
    const event = vaults.flatMap(({ events }) => events).find(({ id }) => id === data.transactionId);
    if (!event?.movement?.isWithAccount) throw new ServiceError('UNKNOWN_TRANSACTION', 'There is no proof of this');
    const { cents, isCredit } = event.movement;
    return {
      base64Document: createPdf([
        say({ pt: 'Comprovativo de transferência', en: 'Proof of transfer' }),
        `${say({ pt: 'Data', en: 'Date' })}: ${new Date(event.at).toISOString().slice(0, 10)}`,
        `${say({ pt: 'Montante', en: 'Amount' })}: ${isCredit ? '' : '-'}${toEuros(cents).toFixed(2)} ${say({ pt: '€', en: '€' })}`,
        `${say({ pt: 'Conta', en: 'Account' })}: ${event.other}`,
      ]),
    };
  }),
};
