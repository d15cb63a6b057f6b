import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { ActionFlowTypeModelEnum } from '#enums/ActionFlowTypeModelEnum.ts';
import { BotMessageStatus } from '#enums/BotMessageStatus.ts';
import type { SetupMoneyTransferData } from '#messages/index.ts';
import { amountOf } from '#redirects/amountOf.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { useChatTurns } from '#state/useChatTurns.ts';
import { useTakeMessage } from '#state/useTakeMessage.ts';
import { attempt } from './attempt.ts';
import { getParsedContactsMbway, numberOf } from './contacts.ts';
import { useTransfersContext } from './TransfersProvider.tsx';
import { useContactsAccess } from './useContactsAccess.ts';

type Props = { data: SetupMoneyTransferData; messageId: string };

const Setup = ({ data: { name, amount = 0, canTransferMbWay }, messageId }: Props) => {
  const dispatch = useDispatch();
  const { sendAction } = useChatTurns();
  const takeMessage = useTakeMessage();
  const transfers = useTransfersContext();
  const canRead = useContactsAccess(canTransferMbWay === true);

  const start = useEffectEvent(() => {
    transfers.clearAllCachedValues(); // the last transfer may have been left half-way
    transfers.updateAmount(amountOf({ value: amount }));
    dispatch(ChatbotActions.toggleBotLoadingStatus({ botMessageStatus: BotMessageStatus.Loading }));
  });
  useEffect(() => start(), []);

  const findContacts = useEffectEvent(async () =>
    canRead ? ((await attempt('getContactsToMbWay', () => getParsedContactsMbway(name))) ?? []) : [],
  );
  useEffect(() => {
    if (canRead === undefined) return undefined;
    let isShown = true;
    void findContacts().then((contacts) => {
      if (!isShown || !takeMessage(messageId)) return;
      transfers.updateCachedContacts(contacts);
      const recipients = contacts.filter(numberOf).map((contact) => ({ name: contact.name, contact: numberOf(contact) }));
      sendAction({ type: ActionFlowTypeModelEnum.LoadMoneyTransfer, loadMoneyTransfer: { recipients } });
    });
    return () => {
      isShown = false;
    };
  }, [canRead, messageId, sendAction, takeMessage, transfers]);
  return null;
};

/** Starts a transfer: tells the assistant which of the customer's contacts have the receiver's name. */
export const SetupMoneyTransfer = (props: Props) => <Setup key={props.messageId} {...props} />;

/** The same in the conversation itself, where no transfer is kept. */
export const SetupMoneyTransferMessage = ({ data: { name }, messageId }: Props) => (
  <SetupMoneyTransfer data={{ name, canTransferMbWay: true }} messageId={messageId} />
);
