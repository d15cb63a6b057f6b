import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { ChatbotPaths } from '#navigation/ChatbotPaths.ts';
import { useChatbotNavigation } from '#navigation/useChatbotNavigation.ts';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';

const selectShowWalkthrough = ({ appState }: ChatbotRootState) => appState.chatbot.showWalkthrough;

/** Shows a new customer around, once the chat is drawn. */
export const useWalkthrough = (): void => {
  const { navigate, canOpen } = useChatbotNavigation();
  const isAsked = useSelector(selectShowWalkthrough);
  const open = useEffectEvent(() => {
    if (canOpen(ChatbotPaths.CHATBOT_WALKTHROUGH)) navigate(ChatbotPaths.CHATBOT_WALKTHROUGH);
  });
  useEffect(() => {
    if (!isAsked) return undefined;
    const timer = setTimeout(() => open(), 0);
    return () => clearTimeout(timer);
  }, [isAsked]);
};
