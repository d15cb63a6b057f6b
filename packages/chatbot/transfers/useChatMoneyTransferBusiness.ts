import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';
import { v4 as uuid } from 'uuid';
import { ActionFlowTypeModelEnum } from '#enums/ActionFlowTypeModelEnum.ts';
import { ActionTypeEnum } from '#enums/ActionTypeEnum.ts';
import { BotMessageStatus } from '#enums/BotMessageStatus.ts';
import { TransferType } from '#enums/TransferType.ts';
import type { ComponentOf, MessageComponent, MoneyToTransfer, TransferManagementReply } from '#messages/index.ts';
import { amountOf } from '#redirects/amountOf.ts';
import { receiverPayload } from '#redirects/transferPayload.ts';
import { useNativeRedirect } from '#redirects/useNativeRedirect.ts';
import { CBService } from '#service/CBService.ts';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { useChatTurns } from '#state/useChatTurns.ts';
import { useIsOpenChoice } from '#state/useIsOpenChoice.ts';
import { useTakeMessage } from '#state/useTakeMessage.ts';
import { attempt } from './attempt.ts';
import { findContacts, getParsedContactsMbway, numberOf } from './contacts.ts';
import { beneficiaryItem, contactItem, shownNumber } from './listItems.ts';
import { loadBeneficiaries } from './loadBeneficiaries.ts';
import { type BeneficiaryListItem, isBeneficiary, type MbWayContact, type ParsedContact } from './receivers.ts';
import { useContactsAccess } from './useContactsAccess.ts';
import { type Candidates, useReceivers } from './useReceivers.ts';

type BallonType = 'NoBeneficiary' | 'HasBeneficiary';

interface Found {
  /** All with the name. */
  contacts: readonly ParsedContact[];
  /** Those that the service knows, and whether they can get money by MB WAY. */
  receivers: readonly MbWayContact[];
}
const NOBODY: Found = { contacts: [], receivers: [] };

const findByName = async (name?: string): Promise<Found> => {
  const contacts = await getParsedContactsMbway(name);
  const reachable = contacts.filter(numberOf);
  if (reachable.length === 0) return { contacts, receivers: [] };
  const { recipientsMbWay } = await CBService.checkReceiverHasMBWay({ telephones: reachable.map(numberOf) });
  if (recipientsMbWay.length === 0) return { contacts, receivers: reachable };
  return { contacts, receivers: recipientsMbWay.flatMap((recipient) => findContacts(reachable, recipient, recipient.hasMBWay)) };
};

const findComponent = <Type extends 'QuickReply' | 'MoneyToTransferSimulation'>({ component }: TransferManagementReply, type: Type) =>
  component.find((found: MessageComponent): found is ComponentOf<Type> => found.uiComponentType === type);

/** The module finds out who can get money, and has the transfer tried before the host's screen opens. */
export const useChatMoneyTransferBusiness = (transfer: MoneyToTransfer, messageId: string) => {
  const { t } = useTranslation();
  const store = useStore<ChatbotRootState>();
  const { sendMessage, sendAction } = useChatTurns();
  const isOpen = useIsOpenChoice();
  const takeMessage = useTakeMessage();
  const { handleNativeRedirect } = useNativeRedirect();
  const canRead = useContactsAccess();
  const messages = () => store.getState().appState.chatbot.messages;
  const latestTurn = () => messages().findLast(({ isUserMessage }) => isUserMessage)?.localId;

  const search = async (): Promise<Candidates> => {
    const [known, found] = await Promise.all([
      attempt('autoCompleteBeneficiaries', () => loadBeneficiaries(transfer.beneficiaries)),
      canRead ? attempt('getContactsToMbWay', () => findByName(transfer.beneficiaryName)) : NOBODY,
    ]);
    const { contacts, receivers } = found ?? NOBODY;
    const items = [
      ...(known ?? []).map((beneficiary) => beneficiaryItem(beneficiary)),
      ...receivers.map((contact) => contactItem(contact)),
    ];
    return { items, contacts, isComplete: Boolean(known && found) };
  };

  /** Has the assistant say one of the texts that it has ready for this transfer. */
  const askForText = (type: BallonType) => {
    const text = transfer.balloonTexts.find(({ ballonType }) => ballonType === type);
    if (text?.id === undefined) return;
    sendMessage({ type: ActionTypeEnum.AutomaticBallonText, payload: String(text.id) });
  };

  const onFound = (items: readonly BeneficiaryListItem[]) => {
    if (items.length === 0) {
      if (takeMessage(messageId)) askForText('NoBeneficiary');
      return;
    }
    const latest = messages().findLast(({ component, errorSending }) => component.uiComponentType !== 'MoneyTransfer' && !errorSending);
    if (latest?.isUserMessage) askForText('HasBeneficiary');
  };

  const simulate = ({ accountName, accountNumber, receiver }: BeneficiaryListItem) =>
    CBService.checkIsValidTransferSimulation({
      destinataryName: accountName,
      accountNumber,
      transferValue: String(transfer.valueDecimal || transfer.value || 0),
      transferType: isBeneficiary(receiver) ? TransferType.Simulation : TransferType.SimulationMbWay,
    });

  const isTrying = useRef(false);
  const choose = async (item: BeneficiaryListItem) => {
    if (isTrying.current) return;
    const { accountName, receiver } = item;
    const label = t('chatbot.homePage.chatMessages.transfer.transferTo', { accountName, accountNumber: shownNumber(item, t) });
    const payload = { ...receiverPayload(receiver), amount: amountOf(transfer) };
    if (!item.accountNumber) {
      if (isOpen(messageId)) handleNativeRedirect({ type: 'transactionTransfer', payload, label });
      return;
    }

    isTrying.current = true;
    const setStatus = (botMessageStatus: BotMessageStatus) => store.dispatch(ChatbotActions.toggleBotLoadingStatus({ botMessageStatus }));
    setStatus(BotMessageStatus.Loading);
    const turn = latestTurn();
    const reply = await simulate(item).catch(() => undefined);
    isTrying.current = false;
    if (!messages().some((message) => message.messageId === messageId)) return; // the conversation has started anew
    if (latestTurn() !== turn) return; // the customer has left the transfer
    if (!reply) {
      setStatus(BotMessageStatus.Error); // the service has told why
      return;
    }
    if (!isOpen(messageId)) return;

    const question = findComponent(reply, 'QuickReply');
    if (question) {
      sendAction({ type: ActionFlowTypeModelEnum.SaveToHistory, label });
      store.dispatch(ChatbotActions.pushNewBotMessage({ components: [question] }));
      return;
    }
    const { operationCost, operationCostDecimal, transferSimulation } =
      findComponent(reply, 'MoneyToTransferSimulation')?.moneyToTransferSimulation ?? {};
    const comission = amountOf({ value: operationCost, valueDecimal: operationCostDecimal }) ?? 0;
    const checked = { ...payload, comission, hasErrors: transferSimulation !== true };
    handleNativeRedirect({ type: 'transactionTransfer', payload: checked, label });
  };

  const chooseNone = (label: string) => {
    if (!isOpen(messageId)) return;
    const action = { type: ActionTypeEnum.Text, payload: label };
    store.dispatch(ChatbotActions.getTransferManagementOperationRequest({ localId: uuid(), action }));
  };

  const items = useReceivers({ messageId, canRead, search, choose: (item) => void choose(item), onFound });
  return { items, onSelectItem: (item: BeneficiaryListItem) => void choose(item), onSelectNoneOfThese: chooseNone };
};
