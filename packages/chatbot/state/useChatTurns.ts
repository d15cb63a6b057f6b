import { useMemo } from 'react';
import { useDispatch } from 'react-redux';
import { v4 as uuid } from 'uuid';
import type { FlowAction, MessageAction } from '#messages/index.ts';
import { ChatbotActions } from './chatbotSlice.ts';

/** The customer's turns: what is said and what is done. Both answer the local id of the turn. */
export const useChatTurns = () => {
  const dispatch = useDispatch();
  return useMemo(
    () => ({
      sendMessage: (action: MessageAction): string => {
        const localId = uuid();
        dispatch(ChatbotActions.sendMessageRequest({ localId, action }));
        return localId;
      },
      sendAction: (action: FlowAction): string => {
        const localId = uuid();
        dispatch(ChatbotActions.sendActionRequest({ localId, action }));
        return localId;
      },
    }),
    [dispatch],
  );
};
