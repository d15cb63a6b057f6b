import { useIsConnected } from '@vantor/core/screen-kit/hooks';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { selectExitMessage, selectVisibleMessages } from '#state/selectors.ts';

const selectInitialContext = ({ appState }: ChatbotRootState) => appState.chatbot.initialContext;
const selectIsReturn = ({ appState }: ChatbotRootState) => appState.chatbot.isReturnToAssistant;
// A start can bring controls alone, which stand above the input.
const selectIsEmpty = (state: ChatbotRootState) => selectVisibleMessages(state).length === 0;

/** Opens the conversation with what the host wants to talk about, or lets the assistant begin. */
export const useFirstMessage = (): void => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isConnected = useIsConnected();
  const isReturn = useSelector(selectIsReturn);
  const initialContext = useSelector(selectInitialContext);
  const isToStart = useSelector(selectIsEmpty) && !initialContext;
  const exitMessage = useSelector(selectExitMessage) || t('chatbot.contextBar.title');
  const canBegin = isConnected === true && !isReturn;

  const ask = useEffectEvent(() => dispatch(ChatbotActions.sendInitialContextRequest({ exitMessage })));
  useEffect(() => {
    if (canBegin && initialContext) ask();
  }, [canBegin, initialContext]);
  useEffect(() => {
    if (canBegin && isToStart) dispatch(ChatbotActions.startConversationRequest());
  }, [dispatch, canBegin, isToStart]);
};
