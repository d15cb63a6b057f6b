import { usePermission } from '@vantor/core/screen-kit/permissions';
import { compact, sortBy } from 'es-toolkit';
import { useRef } from 'react';
import { useDispatch, useStore } from 'react-redux';
import Share from 'react-native-share';
import { v4 as uuid } from 'uuid';
import { ActionTypeEnum } from '#enums/ActionTypeEnum.ts';
import { MainFlowsEnum } from '#enums/MainFlowsEnum.ts';
import { classifyLink, useOpenLink } from '#links/index.ts';
import type { BotButton } from '#messages/index.ts';
import { useNativeRedirect } from '#redirects/useNativeRedirect.ts';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { selectChatDialogMessages } from '#state/selectors.ts';
import { useChatTurns } from '#state/useChatTurns.ts';
import { useTransfersContext } from '#transfers/TransfersProvider.tsx';
import { ChatRedirectChips } from './ChatRedirectChips.tsx';

const GEOLOCATION = ['geolocation'] as const;

/** What the conversation said last, as a text to share. */
const lastWords = (state: ChatbotRootState): string =>
  compact(
    selectChatDialogMessages(state)
      .slice(-2)
      .map(({ component }) => 'text' in component && component.text?.text),
  ).join(' ');

/** Ways on that stand above the input. */
export const ChatShortcuts = ({ item, messageId }: { item?: { buttons: readonly BotButton[] }; messageId: string }) => {
  const dispatch = useDispatch();
  const store = useStore<ChatbotRootState>();
  const { sendMessage, sendAction } = useChatTurns();
  const { handleMoneyTransferRedirect } = useNativeRedirect();
  const { openLink, askToLeave } = useOpenLink();
  const transfers = useTransfersContext();

  /** Pages may look for what is near the customer. */
  const wanted = useRef<string>(undefined);
  const { permissionStatus, openRequestPermissions } = usePermission({
    permissionTypes: GEOLOCATION,
    onCloseModalCallback: (status) => {
      if (wanted.current && (status === 'granted' || status === 'limited')) openLink({ address: wanted.current });
      wanted.current = undefined;
    },
  });
  const visit = (address: string) => {
    if (permissionStatus === 'granted') return openLink({ address });
    wanted.current = address;
    void openRequestPermissions();
  };

  const share = () => Share.open({ message: lastWords(store.getState()) }).catch(() => console.log('Nothing was shared'));
  /** The choice is left open by a note, so its chips go by themselves. */
  const note = (label?: string) => {
    sendAction({ type: 'SaveToHistory', label });
    dispatch(ChatbotActions.hideChips({ messageId }));
  };

  const follow = ({ type, payload = '', text: label }: BotButton) => {
    if (type === 'Share') {
      void share().then(() => note(label));
    } else if (type === 'Link') {
      askToLeave(() => visit(payload));
      note(label);
    } else if (classifyLink(payload) === 'deepLink') {
      openLink({ address: payload, label });
    } else {
      transfers.resetTargetReceiver();
      sendMessage({ type: ActionTypeEnum.Linked, payload, label });
    }
  };
  const choose = (button: BotButton) => {
    const { nextFlow, destinationFlowAi, text } = button;
    if (nextFlow?.mainFlow === MainFlowsEnum.CardManagement) {
      if (destinationFlowAi) sendMessage({ type: ActionTypeEnum.Linked, payload: destinationFlowAi, label: text });
      else dispatch(ChatbotActions.cardManagementRequest({ localId: uuid(), sentText: text ?? '', nextFlow }));
    } else if (nextFlow?.mainFlow === MainFlowsEnum.MoneyTransfer) handleMoneyTransferRedirect(button);
    else follow(button);
  };
  return <ChatRedirectChips buttons={sortBy(item?.buttons ?? [], [({ index = 0 }) => index])} onPressChip={choose} />;
};
