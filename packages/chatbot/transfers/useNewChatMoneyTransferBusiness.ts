import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';
import { v4 as uuid } from 'uuid';
import { ActionFlowTypeModelEnum } from '#enums/ActionFlowTypeModelEnum.ts';
import { MoneyTransferTypeEnum } from '#enums/MoneyTransferTypeEnum.ts';
import type { BeneficiariesMoneyTransfer, FlowAction, SetupMoneyTransferData } from '#messages/index.ts';
import { amountOf } from '#redirects/amountOf.ts';
import { CBService } from '#service/CBService.ts';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { findLatestComponent } from '#state/findLatestComponent.ts';
import { useIsOpenChoice } from '#state/useIsOpenChoice.ts';
import { attempt } from './attempt.ts';
import { canReadContacts, findContacts, getParsedContactsMbway } from './contacts.ts';
import { beneficiaryItem, contactItem, shownNumber } from './listItems.ts';
import { loadBeneficiaries } from './loadBeneficiaries.ts';
import type { BeneficiaryListItem, MbWayContact } from './receivers.ts';
import { useTransfersContext } from './TransfersProvider.tsx';
import { type Candidates, useReceivers } from './useReceivers.ts';

const { MBWAY } = MoneyTransferTypeEnum;

/** The assistant knows which contacts can get money; it is told whom the customer chooses, and then opens the host's screen. */
export const useNewChatMoneyTransferBusiness = ({ beneficiaries, recipients }: BeneficiariesMoneyTransfer, messageId: string) => {
  const { t } = useTranslation();
  const store = useStore<ChatbotRootState>();
  const isOpen = useIsOpenChoice();
  const transfers = useTransfersContext();

  /** Shows what the customer chose, has it remembered, and goes on. If that fails, the bubble is marked. */
  const answer = (label: string, action: FlowAction) => {
    const localId = uuid();
    CBService.noteInHistory(label);
    store.dispatch(ChatbotActions.pushNewUserMessage({ localId, label }));
    store.dispatch(ChatbotActions.sendActionRequest({ localId, action }));
  };

  /** For each recipient those who have the number. */
  const findReceivers = async ({ name }: SetupMoneyTransferData): Promise<MbWayContact[][]> => {
    if (transfers.cachedContacts.length === 0 && (await canReadContacts()))
      transfers.updateCachedContacts(await getParsedContactsMbway(name));
    return recipients.map((recipient) => {
      const hasMbWay = recipient.transferType?.toUpperCase() === MBWAY;
      return findContacts(transfers.cachedContacts, recipient, hasMbWay);
    });
  };

  const search = async (): Promise<Candidates> => {
    const { setupMoneyTransfer: setup = {} } = findLatestComponent(store.getState().appState.chatbot.messages, 'SetupMoneyTransfer') ?? {};
    // The module may have been closed since the transfer began.
    if (setup.amount) transfers.updateAmount(amountOf({ value: setup.amount }));
    const [known, receivers] = await Promise.all([
      attempt('autoCompleteBeneficiaries', () => loadBeneficiaries(beneficiaries)),
      setup.canTransferMbWay ? attempt('getContactsToMbWay', () => findReceivers(setup)) : [],
    ]);
    const items = [
      ...(receivers ?? []).flat().map((contact) => contactItem(contact, MBWAY)),
      ...(known ?? []).map((beneficiary) => beneficiaryItem(beneficiary, beneficiary.transactions?.[0]?.transferType)),
    ];
    const isComplete = Boolean(known) && receivers?.every((found) => found.length > 0) === true;
    return { items, contacts: transfers.cachedContacts, isComplete };
  };

  const choose = (item: BeneficiaryListItem) => {
    if (!isOpen(messageId)) return;
    transfers.updateTargetReceiver(item.receiver);
    const { accountName, transferType } = item;
    const label = t('chatbot.homePage.chatMessages.transfer.transferTo', { accountName, accountNumber: shownNumber(item, t) });
    answer(label, { type: ActionFlowTypeModelEnum.MoneyTransfer, moneyTransfer: { transferType } });
  };

  const chooseNone = (label: string) => {
    if (!isOpen(messageId)) return;
    transfers.resetTargetReceiver();
    answer(label, { type: ActionFlowTypeModelEnum.MissingBeneficiary });
  };

  const items = useReceivers({ messageId, canRead: true, search, choose });
  return { items, onSelectItem: choose, onSelectNoneOfThese: chooseNone };
};
