import { findCustomer as findFinances } from '../../dmm/Customer.ts';
import { fields, isRecord, ServiceError } from '../../operation.ts';
import { accountsOf, detailsOf, findAsset } from '../assets.ts';
import type { ActionFlowTypeModelEnum, ConversationResponse } from '../contracts.ts';
import { goTo, reply, tell } from '../conversation.ts';
import { startConversation } from '../Customer.ts';
import { findBeneficiaries } from '../data/beneficiaries.ts';
import { botMessages } from '../messages.ts';
import { readReceiver } from '../receivers.ts';
import { accountChoice, movements, paymentChoice } from '../script/accounts.ts';
import { askCode, isRightCode, withdrawalSummary } from '../script/cards.ts';
import { text } from '../script/components.ts';
import { choosing } from '../script/transfers.ts';
import { textOf, type Visit } from '../visit.ts';

type Fields = Readonly<Record<string, unknown>>;
type Act = (visit: Visit, action: Fields) => ConversationResponse;

/** The record that an action is named after. */
const recordOf = (action: Fields, name: string): Fields => fields(action, { [name]: 'record' })[name] ?? {};

const assetOf = (visit: Visit, { selectAssetId }: Fields) => {
  const asset = findAsset(visit.customer.alias, selectAssetId);
  if (!asset) throw new ServiceError('UNKNOWN_ASSET', 'This is no asset of the customer’s');
  return asset;
};

const followCallBack: Act = (visit, action) => {
  const { customer } = visit;
  const { callBack } = customer;
  const { workItemId } = recordOf(action, 'humanFallbackStatus');
  if (callBack && callBack.workItemId !== workItemId) return tell(visit, []); // the customer has asked again since
  if (!callBack || callBack.pollsLeft === 0) {
    customer.callBack = undefined;
    return goTo(visit, 'calling');
  }
  callBack.pollsLeft -= 1;
  return { messages: botMessages([{ uiComponentType: 'NextRequest', nextRequest: { action: 'HumanFallbackStatus' } }]) };
};

const isConfirming = ({ customer: { operation, conversation } }: Visit) =>
  operation !== undefined || conversation.messages.at(-1)?.component.uiComponentType === 'Security';

const confirm: Act = (visit, action) => {
  const { customer, data, say } = visit;
  const { operation } = customer;
  if (!operation || operation.id !== data.operationId) return goTo(visit, 'expired');
  const { credentialType, smsMessage, multiChannelPositions } = recordOf(action, 'authentication');
  if (isRightCode(credentialType, smsMessage ?? multiChannelPositions)) return goTo(visit, operation.doneBlock);
  const messages = [
    text(say('Esse código não está certo. Tentamos outra vez?', 'That code isn’t right. Shall we try again?')),
    askCode(visit),
  ];
  return reply(visit, { messages, isAside: true });
};

const offerReceivers: Act = (visit, action) => {
  const { customer, say } = visit;
  const beneficiaries = findBeneficiaries(customer.order.receiver);
  const { recipients } = fields(recordOf(action, 'loadMoneyTransfer'), { recipients: 'list' });
  const receivers = recipients.filter(isRecord).map(({ contact }) => readReceiver(textOf(contact)));
  const withMbWay = receivers.filter(({ hasMBWay }) => hasMBWay);
  if (beneficiaries.length + withMbWay.length === 0) return goTo(visit, 'noBeneficiary');
  return reply(visit, {
    messages: [
      { uiComponentType: 'LoadMoneyTransfer' },
      text(say('Escolha a quem envio o dinheiro.', 'Choose who gets the money.')),
      {
        uiComponentType: 'BeneficiariesMoneyTransfer',
        beneficiariesMoneyTransfer: {
          beneficiaries,
          recipients: withMbWay.map(({ telephone, prefix }) => ({ telephone, prefix, transferType: 'MBWAY' })),
        },
      },
    ],
    context: choosing,
  });
};

const openTransfer: Act = (visit, action) => {
  const transferType = textOf(recordOf(action, 'moneyTransfer').transferType) || 'NONE';
  const [account] = accountsOf(visit.customer.alias);
  return reply(visit, {
    messages: [
      text(visit.say('Está tudo preenchido: só falta confirmar.', 'It’s all filled in: you only need to confirm.')),
      {
        uiComponentType: 'NativeRedirect',
        nativeRedirect: { operationType: 'MoneyTransfer', operationData: { transferType, cardAccountNumber: account?.number } },
      },
    ],
  });
};

const reportPayment: Act = (visit, action) => {
  const { selectedTransactionId } = recordOf(action, 'reportTransactionSelected');
  const payment = findFinances(visit.customer.alias).movements.find(({ id }) => id === selectedTransactionId);
  if (!payment) throw new ServiceError('UNKNOWN_MOVEMENT', 'There is no such movement');
  const { description } = payment;
  const html = visit.say(
    `Já registei: vamos verificar o pagamento a <b>${description}</b> e respondemos em cinco dias úteis.`,
    `Noted: we’ll look into the payment to <b>${description}</b> and answer within five working days.`,
  );
  return reply(visit, { messages: [text(html)] });
};

/** What the module sends beside messages. */
export const actions: Readonly<Partial<Record<ActionFlowTypeModelEnum, Act>>> = {
  SaveToHistory: (visit) => tell(visit, []),
  MarkBroadcastMessagesAsRead: ({ customer }, action) => {
    const { messageIds } = fields(recordOf(action, 'markBroadcastMessages'), { messageIds: 'list' });
    customer.unreadBroadcasts = customer.unreadBroadcasts.filter((id) => !messageIds.includes(id));
    return { messages: [] };
  },
  CloseConversationalContext: (visit) => goTo(visit, 'cancelled'),
  NativeRedirect: (visit) => goTo(visit, 'redirected'),

  CallAssistant: (visit) => goTo(visit, 'person'),
  HumanFallbackStatus: followCallBack,
  ReturnToAssistant: (visit, action) => {
    fields(recordOf(action, 'returnToAssistant'), { notificationId: 'text', serviceId: 'text' });
    startConversation(visit.customer, fields(visit.data, { conversationId: 'text' }).conversationId);
    return goTo(visit, 'returned');
  },

  GetAccounts: (visit) => reply(visit, { messages: [text(visit.say('Claro. Qual delas?', 'Sure. Which one?')), accountChoice(visit)] }),
  BankingAssetTransactions: (visit, action) =>
    reply(visit, { messages: [movements(visit, assetOf(visit, recordOf(action, 'assetTransaction')))] }),
  BankingAssetDetails: (visit, action) => {
    const assetDetails = detailsOf(assetOf(visit, recordOf(action, 'assetDetails')));
    return {
      messages: botMessages([{ uiComponentType: 'BankingAssets', bankingAssetDetails: { assetDetails } }]),
    };
  },
  ReportTransaction: (visit) => {
    const { id } = assetOf(visit, { selectAssetId: visit.data.operationId });
    return reply(visit, {
      messages: [text(visit.say('Que movimento não reconhece?', 'Which movement don’t you know?')), paymentChoice(visit, id)],
    });
  },
  ReportTransactionSelected: reportPayment,

  MissingCard: (visit) => goTo(visit, 'missingCard'),
  SelectCard: (visit, action) => {
    const { selectedCardId } = recordOf(action, 'selectCard');
    return reply(visit, {
      messages: [withdrawalSummary(visit, assetOf(visit, { selectAssetId: selectedCardId })), askCode(visit)],
      toConfirm: 'withdrawn',
    });
  },
  SendAuthenticationSms: (visit) => (isConfirming(visit) ? { messages: botMessages([askCode(visit)]) } : goTo(visit, 'expired')),
  Authentication: confirm,
  WrongNumber: (visit) => goTo(visit, 'wrongNumber'),

  LoadMoneyTransfer: offerReceivers,
  MoneyTransfer: openTransfer,
  MissingBeneficiary: (visit) => goTo(visit, 'noBeneficiary'),
};
