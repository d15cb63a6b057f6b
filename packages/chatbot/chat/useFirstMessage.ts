import { useIsConnected } from '@vantor/core/screen-kit/hooks';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { ActionTypeEnum } from '#enums/ActionTypeEnum.ts';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { selectExitMessage, selectHasContext, selectVisibleMessages } from '#state/selectors.ts';
import { useChatTurns } from '#state/useChatTurns.ts';

const selectInitialContext = ({ appState }: ChatbotRootState) => appState.chatbot.initialContext;
const selectIsReturn = ({ appState }: ChatbotRootState) => appState.chatbot.isReturnToAssistant;
// A start can bring controls alone, which stand above the input.
const selectIsEmpty = (state: ChatbotRootState) => selectVisibleMessages(state).length === 0;

/** Opens the conversation with what the host wants to talk about, or lets the assistant begin. */
export const useFirstMessage = (): void => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { sendMessage, sendAction } = useChatTurns();
  const isConnected = useIsConnected();
  const initialContext = useSelector(selectInitialContext);
  const isReturn = useSelector(selectIsReturn);
  const isEmpty = useSelector(selectIsEmpty);
  const hasContext = useSelector(selectHasContext);
  const exitMessage = useSelector(selectExitMessage) || t('chatbot.contextBar.title');

  const canBegin = isConnected === true && !isReturn;
  /** What was left open would take the host's question for its answer. */
  const isToEnd = canBegin && initialContext !== undefined && hasContext;
  const end = useEffectEvent(() => sendAction({ type: 'CloseConversationalContext', label: exitMessage }));
  useEffect(() => {
    if (isToEnd) end();
  }, [isToEnd]);

  useEffect(() => {
    if (!canBegin || isToEnd) return;
    if (initialContext) {
      const { contextBlockId: payload, contextMessage } = initialContext;
      if (payload) sendMessage({ type: ActionTypeEnum.Linked, payload, label: contextMessage });
      else sendMessage({ type: ActionTypeEnum.Text, payload: contextMessage });
      dispatch(ChatbotActions.cleanInitialContext());
    } else if (isEmpty) dispatch(ChatbotActions.startConversationRequest());
  }, [dispatch, sendMessage, canBegin, isToEnd, initialContext, isEmpty]);
};
