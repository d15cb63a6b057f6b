import { useStore } from 'react-redux';
import { ActionFlowTypeModelEnum } from '#enums/ActionFlowTypeModelEnum.ts';
import { ActionTypeEnum } from '#enums/ActionTypeEnum.ts';
import { ButtonTypeRedirect } from '#enums/ButtonTypeRedirect.ts';
import type { BotButton, ConversationMessage, NativeRedirect } from '#messages/index.ts';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import { findLatestComponent } from '#state/findLatestComponent.ts';
import { useChatTurns } from '#state/useChatTurns.ts';
import { amountOf } from './amountOf.ts';
import { transferTransactionIds } from './transferTransactionIds.ts';

export interface RedirectRequest extends NativeRedirect {
  /** What the customer's bubble says, if there is to be one. */
  label?: string;
}

const BUTTON_TRANSACTION_IDS = {
  MbWay: transferTransactionIds.MBWAY,
  NationalTransfer: transferTransactionIds.IBAN_NATIONAL,
  InternationalTransfer: transferTransactionIds.IBAN_INTERNATIONAL,
} as const;

/** How much the customer wants to transfer, whichever way the assistant asked. */
const amountToTransfer = (messages: readonly ConversationMessage[]) => {
  const transfer = findLatestComponent(messages, 'MoneyTransfer', 'SetupMoneyTransfer');
  return transfer?.uiComponentType === 'SetupMoneyTransfer'
    ? amountOf({ value: transfer.setupMoneyTransfer?.amount })
    : amountOf(transfer?.moneyToTransfer);
};

/** Leads from the conversation to the host's screens, which open once the assistant has answered. */
export const useNativeRedirect = () => {
  const store = useStore<ChatbotRootState>();
  const { sendMessage, sendAction } = useChatTurns();

  /** One at a time: answers whether it is on its way. */
  const handleNativeRedirect = ({ label, ...nativeRedirect }: RedirectRequest): boolean => {
    if (store.getState().appState.chatbot.redirectId) return false;
    sendAction({ type: ActionFlowTypeModelEnum.NativeRedirect, label, nativeRedirect });
    return true;
  };

  /** For a button that offers a kind of transfer. */
  const handleMoneyTransferRedirect = ({ buttonTypeRedirect, destinationFlowAi, text }: BotButton): void => {
    if (!buttonTypeRedirect) return;
    if (buttonTypeRedirect === ButtonTypeRedirect.None) {
      sendMessage({ type: ActionTypeEnum.Linked, payload: destinationFlowAi, label: text });
      return;
    }
    const transactionId = BUTTON_TRANSACTION_IDS[buttonTypeRedirect];
    const amount = amountToTransfer(store.getState().appState.chatbot.messages);
    handleNativeRedirect({ type: 'transactionTransfer', payload: { transactionId, amount }, label: text });
  };

  return { handleNativeRedirect, handleMoneyTransferRedirect };
};
