import { fields, type Operations } from '../../operation.ts';
import { accountsOf } from '../assets.ts';
import type { ReceiverHasMbWayReply, TransferManagementReply } from '../contracts.ts';
import { goTo, reply, withComponents } from '../conversation.ts';
import { readReceiver } from '../receivers.ts';
import { button, question } from '../script/components.ts';
import { readAmount } from '../script/transfers.ts';
import { reads, type Visit } from '../visit.ts';

/** Whether the money is there; if not, the conversation goes on. */
const simulate = (visit: Visit): TransferManagementReply => {
  const { customer, data, say } = visit;
  const { transferValue } = fields(data, { destinataryName: 'text', accountNumber: 'text', transferValue: 'text' });
  const [account] = accountsOf(customer.alias);
  if (account && readAmount(transferValue) <= account.amount) {
    const moneyToTransferSimulation = { operationCostDecimal: 0, operationCost: '0,00', transferSimulation: true };
    return { component: [{ uiComponentType: 'MoneyToTransferSimulation', moneyToTransferSimulation }] };
  }
  const tooMuch = question(
    say('Não há saldo que chegue para essa transferência.', 'There isn’t enough money for this transfer.'),
    button(say('Outro valor', 'Another amount'), 'transfer'),
    button(say('Ver saldos', 'See balances'), 'balances'),
  );
  return withComponents(reply(visit, { messages: [tooMuch] }));
};

export const transferOperations: Operations = {
  CheckReceiverMbWay: reads(({ data }): ReceiverHasMbWayReply => {
    const { telephones } = fields(data, { telephones: 'list' });
    return { recipientsMbWay: telephones.map((telephone) => readReceiver(String(telephone))) };
  }),

  TransferManagement: reads((visit): TransferManagementReply => {
    const { transferType } = fields(visit.data, { transferType: 'text' });
    if (transferType !== 'NoneOfThese') return simulate(visit);
    const { component, ...answer } = withComponents(goTo(visit, 'noBeneficiary'));
    return { ...answer, component: [{ uiComponentType: 'MoneyTransferNoneOfThese' }, ...component] };
  }),
};
