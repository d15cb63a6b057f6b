import { useIsConnected } from '@vantor/core/screen-kit/hooks';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ActionTypeEnum } from '#enums/ActionTypeEnum.ts';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { selectVisibleMessages } from '#state/selectors.ts';
import { useChatTurns } from '#state/useChatTurns.ts';

const selectInitialContext = ({ appState }: ChatbotRootState) => appState.chatbot.initialContext;
const selectIsReturn = ({ appState }: ChatbotRootState) => appState.chatbot.isReturnToAssistant;
// A start can bring controls alone, which stand above the input.
const selectIsEmpty = (state: ChatbotRootState) => selectVisibleMessages(state).length === 0;

/** Opens the conversation with what the host wants to talk about, or lets the assistant begin. */
export const useFirstMessage = (): void => {
  const dispatch = useDispatch();
  const { sendMessage } = useChatTurns();
  const isConnected = useIsConnected();
  const initialContext = useSelector(selectInitialContext);
  const isReturn = useSelector(selectIsReturn);
  const isEmpty = useSelector(selectIsEmpty);

  useEffect(() => {
    if (!isConnected || isReturn) return;
    if (initialContext) {
      const { contextBlockId: payload, contextMessage } = initialContext;
      if (payload) sendMessage({ type: ActionTypeEnum.Linked, payload, label: contextMessage });
      else sendMessage({ type: ActionTypeEnum.Text, payload: contextMessage });
      dispatch(ChatbotActions.cleanInitialContext());
    } else if (isEmpty) dispatch(ChatbotActions.startConversationRequest());
  }, [dispatch, sendMessage, isConnected, initialContext, isReturn, isEmpty]);
};
