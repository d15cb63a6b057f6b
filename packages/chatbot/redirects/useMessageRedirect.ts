import { useEffect, useEffectEvent } from 'react';
import { useTakeMessage } from '#state/useTakeMessage.ts';
import { type RedirectRequest, useNativeRedirect } from './useNativeRedirect.ts';

/** For a message that only leads to the host's screen: takes it out of the conversation and goes there, once. */
export const useMessageRedirect = (messageId: string, toRedirect: () => RedirectRequest | undefined): void => {
  const takeMessage = useTakeMessage();
  const { handleNativeRedirect } = useNativeRedirect();
  const redirect = useEffectEvent(() => {
    const request = toRedirect();
    if (request && takeMessage(messageId)) handleNativeRedirect(request);
  });
  // The list uses a view again for another message.
  useEffect(() => redirect(), [messageId]);
};
