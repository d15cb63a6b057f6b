import { useCallback } from 'react';
import { VolumeManager } from 'react-native-volume-manager';
import { useStore } from 'react-redux';
import { CBService } from '#service/CBService.ts';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import { playSound } from './playSound.ts';
import { useSilentMode } from './useSilentMode.ts';

/** Speaks one message, where the customer wants to hear it and can. */
export const useSpeak = () => {
  const store = useStore<ChatbotRootState>();
  const isSilent = useSilentMode();
  return useCallback(
    async (messageId: string, stop: AbortSignal): Promise<void> => {
      if (!store.getState().appState.chatbot.settings.playAudio) return;
      const { volume } = await VolumeManager.getVolume();
      if (volume === 0 || isSilent.current || stop.aborted) return;
      const { message } = await CBService.getMessageAudio({ messageId });
      if (message && !stop.aborted) await playSound(message, stop);
    },
    [store, isSilent],
  );
};
