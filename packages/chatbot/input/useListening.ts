import { Platform, useValueChangeReaction } from '@component-factory/base';
import { usePermission } from '@vantor/core/screen-kit/permissions';
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { useTTSContext } from '#speech/TTSContext.ts';
import { useIsInFront } from '#speech/useIsInFront.ts';
import { selectChatbotContextType, selectHasConversation } from '#state/selectors.ts';
import { useInputContext } from './useInputContext.ts';

const permissionTypes = Platform.is('ios') ? (['voiceRecognition', 'microphone'] as const) : (['microphone'] as const);

/** Whether the customer speaks instead of writing. The assistant is silent then, and whoever leaves the chat isn't heard any more. */
export const useListening = () => {
  const [isListening, setIsListening] = useState(false);
  const contextType = useSelector(selectChatbotContextType);
  const hasConversation = useSelector(selectHasConversation);
  const { isVoiceAvailable } = useInputContext();
  const { stopTTS, hasMessagesInQueue } = useTTSContext();
  const { permissionStatus, openRequestPermissions } = usePermission({
    permissionTypes,
    onCloseModalCallback: (status) => {
      if (isVoiceAvailable && (status === 'granted' || status === 'limited')) setIsListening(true);
    },
  });

  useValueChangeReaction(contextType, (type) => {
    if (type) setIsListening(false);
  });
  useValueChangeReaction(useIsInFront() && hasConversation, (canGoOn) => {
    if (!canGoOn) setIsListening(false);
  });
  useEffect(() => {
    if (isListening) stopTTS();
  }, [isListening, hasMessagesInQueue, stopTTS]);

  const listen = () => {
    stopTTS();
    if (permissionStatus === 'granted') setIsListening(true);
    else if (permissionStatus)
      openRequestPermissions().catch((error: unknown) => console.error('Chatbot: the microphone could not be asked for', error));
  };
  return { isListening, listen, write: () => setIsListening(false) };
};
