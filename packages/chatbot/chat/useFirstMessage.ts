import { weakMapMemoize } from '@reduxjs/toolkit';
import { useIsConnected } from '@vantor/core/screen-kit/hooks';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { v4 as uuid } from 'uuid';
import { ActionTypeEnum } from '#enums/ActionTypeEnum.ts';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import type { ChatInitialContext } from '#state/ChatbotState.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { selectExitMessage, selectHasContext, selectVisibleMessages } from '#state/selectors.ts';
import { useChatTurns } from '#state/useChatTurns.ts';

const selectInitialContext = ({ appState }: ChatbotRootState) => appState.chatbot.initialContext;
const selectIsReturn = ({ appState }: ChatbotRootState) => appState.chatbot.isReturnToAssistant;
// A start can bring controls alone, which stand above the input.
const selectIsEmpty = (state: ChatbotRootState) => selectVisibleMessages(state).length === 0;

/** The local id of the turn that ends what was left open, which would take the host's question for its answer. */
const endingOf = weakMapMemoize((_question: ChatInitialContext) => uuid());
const selectEnding = ({ appState }: ChatbotRootState) => {
  const { initialContext, messages } = appState.chatbot;
  return initialContext && messages.findLast(({ localId }) => localId === endingOf(initialContext));
};

/** Opens the conversation with what the host wants to talk about, or lets the assistant begin. */
export const useFirstMessage = (): void => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { sendMessage } = useChatTurns();
  const isConnected = useIsConnected();
  const initialContext = useSelector(selectInitialContext);
  const isReturn = useSelector(selectIsReturn);
  const isEmpty = useSelector(selectIsEmpty);
  const hasContext = useSelector(selectHasContext);
  const exitMessage = useSelector(selectExitMessage) || t('chatbot.contextBar.title');

  const canBegin = isConnected === true && !isReturn;
  const ending = useSelector(selectEnding);
  const isToEnd = canBegin && initialContext !== undefined && hasContext && !ending;
  const isEnding = ending !== undefined && !ending.sent;
  const end = useEffectEvent(() => {
    const action = { type: 'CloseConversationalContext', label: exitMessage } as const;
    if (initialContext) dispatch(ChatbotActions.sendActionRequest({ localId: endingOf(initialContext), action }));
  });
  useEffect(() => {
    if (isToEnd) end();
  }, [isToEnd]);

  useEffect(() => {
    if (!canBegin || isToEnd || isEnding) return;
    if (initialContext) {
      const { contextBlockId: payload, contextMessage } = initialContext;
      if (payload) sendMessage({ type: ActionTypeEnum.Linked, payload, label: contextMessage });
      else sendMessage({ type: ActionTypeEnum.Text, payload: contextMessage });
      dispatch(ChatbotActions.cleanInitialContext());
    } else if (isEmpty) dispatch(ChatbotActions.startConversationRequest());
  }, [dispatch, sendMessage, canBegin, isToEnd, isEnding, initialContext, isEmpty]);
};
