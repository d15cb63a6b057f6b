import { noop } from 'es-toolkit';
import { createContext, useContext } from 'react';

export interface TTSContextValue {
  hasMessagesInQueue: boolean;
  /** Ends all speech: what sounds, what is on its way and what waits. */
  stopTTS: () => void;
  /** The same, if this message is among them. */
  stopTTSByMessageId: (messageId?: string) => void;
}

/** Where nothing speaks, there is nothing to stop. */
export const TTSContext = createContext<TTSContextValue>({ hasMessagesInQueue: false, stopTTS: noop, stopTTSByMessageId: noop });

export const useTTSContext = () => useContext(TTSContext);
