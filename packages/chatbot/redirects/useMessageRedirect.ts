import { useEffect, useEffectEvent } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import { selectIsRedirecting } from '#state/selectors.ts';
import { useTakeMessage } from '#state/useTakeMessage.ts';
import { type RedirectRequest, useNativeRedirect } from './useNativeRedirect.ts';

/** For a message that only leads to the host's screen: takes it out of the conversation and goes there, once. */
export const useMessageRedirect = (messageId: string, toRedirect: () => RedirectRequest | undefined): void => {
  const store = useStore<ChatbotRootState>();
  const takeMessage = useTakeMessage();
  const { handleNativeRedirect } = useNativeRedirect();
  const isRedirecting = useSelector(selectIsRedirecting);
  const redirect = useEffectEvent(() => {
    if (selectIsRedirecting(store.getState())) return; // another message was faster
    const request = toRedirect();
    if (request && takeMessage(messageId)) handleNativeRedirect(request);
  });
  // The list uses a view again for another message.
  useEffect(() => redirect(), [messageId, isRedirecting]);
};
