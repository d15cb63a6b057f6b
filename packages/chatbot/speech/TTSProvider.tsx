import { describeFailure } from '@vantor/core/effects';
import { type ReactNode, useCallback, useEffect, useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { BotMessageStatus } from '#enums/BotMessageStatus.ts';
import type { ConversationMessage } from '#messages/index.ts';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { TTSContext } from './TTSContext.ts';
import { useIsInFront } from './useIsInFront.ts';
import { useSpeak } from './useSpeak.ts';

/** Milliseconds before each message. */
const PAUSE = 200;
const NONE: readonly string[] = [];

const selectMessages = ({ appState }: ChatbotRootState) => appState.chatbot.messages;
const selectIsLoading = ({ appState }: ChatbotRootState) => appState.chatbot.botMessageStatus === BotMessageStatus.Loading;
const isToSpeak = ({ isNewMessage, hasTTS, alreadyPlayed }: ConversationMessage) => isNewMessage && hasTTS && !alreadyPlayed;

/** Speaks the assistant's new answers, one after the other, to whoever looks at them. */
export const TTSProvider = ({ children }: { children: ReactNode }) => {
  const dispatch = useDispatch();
  const messages = useSelector(selectMessages);
  const isLoading = useSelector(selectIsLoading);
  const isInFront = useIsInFront();
  const speak = useSpeak();
  /** The first is being spoken. */
  const [queue, setQueue] = useState(NONE);
  const stopTTS = useCallback(() => setQueue(NONE), []);

  const [looked, setLooked] = useState<typeof messages>();
  const isQuiet = isLoading || !isInFront;
  if (isQuiet && queue.length > 0) stopTTS();
  if (!isQuiet && messages !== looked) {
    setLooked(messages);
    const waiting = messages.filter(isToSpeak).map(({ messageId }) => messageId);
    if (queue.length === 0 && waiting.length > 0) setQueue(waiting);
  }

  useEffect(() => {
    const [first] = queue;
    if (!first) return;
    for (const id of queue) dispatch(ChatbotActions.markMessageAudioAsPlayed({ id }));
    const turn = new AbortController();
    const timer = setTimeout(async () => {
      await speak(first, turn.signal).catch((error: unknown) => console.log(`playAudioError: ${first}`, describeFailure(error)));
      if (!turn.signal.aborted) setQueue(([, ...rest]) => rest);
    }, PAUSE);
    return () => {
      clearTimeout(timer);
      turn.abort();
    };
  }, [queue, speak, dispatch]);

  // What comes while nobody looks isn't spoken later either.
  useEffect(() => {
    if (isInFront) return;
    for (const { messageId } of messages.filter(isToSpeak)) dispatch(ChatbotActions.markMessageAudioAsPlayed({ id: messageId }));
  }, [isInFront, messages, dispatch]);

  const hasMessagesInQueue = queue.length > 0;
  const value = useMemo(() => {
    const stopTTSByMessageId = (messageId?: string) =>
      setQueue((speaking) => (messageId && speaking.includes(messageId) ? NONE : speaking));
    return { hasMessagesInQueue, stopTTS, stopTTSByMessageId };
  }, [hasMessagesInQueue, stopTTS]);
  return <TTSContext value={value}>{children}</TTSContext>;
};
