import { useNetInfo } from '@react-native-community/netinfo';
import { NativeBridgeBottomBar } from '@vantor/core/bridges';
import type { FlowProps } from '@vantor/core/flow';
import { OfflineModal } from '@vantor/core/screen-kit/failures';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { selectHasConversation } from '#state/selectors.ts';
import { ChatbotNavigation } from './ChatbotNavigation.tsx';
import { useClickToCall } from './useClickToCall.ts';
import { usePushAvailability } from './usePushAvailability.ts';

const selectQuestion = ({ appState }: ChatbotRootState) => appState.chatbot.initialContext;

/** The assistant: opens with what the host wants to talk about, or goes on where the customer left. */
export const ChatbotFlow = ({ additionalProps, onTaken }: Pick<FlowProps, 'additionalProps' | 'onTaken'>) => {
  const dispatch = useDispatch();
  const { isConnected } = useNetInfo();
  const isEnrolled = useSelector(({ appState }: ChatbotRootState) => appState.chatbot.isEnrolled);
  const hasAcceptedTerms = useSelector(({ appState }: ChatbotRootState) => appState.chatbot.acceptedLastTermsAndConditions);
  const { chatbot, isChatbotFirstStart, pushNotification } = additionalProps ?? {};

  const ask = useEffectEvent(() => {
    const { contextBlockId, contextMessage } = chatbot ?? {};
    if (contextMessage) dispatch(ChatbotActions.setInitialContext({ contextBlockId, contextMessage }));
    else if (contextBlockId) console.error('Chatbot: contextMessage is mandatory to instantiate chatbot with a context');
  });
  useEffect(() => ask(), [chatbot?.contextBlockId, chatbot?.contextMessage]);

  const start = useEffectEvent(() => {
    NativeBridgeBottomBar.hideNativeBottomBar();
    if (isChatbotFirstStart || chatbot?.isChatbotFirstStart) {
      console.log('Detected isChatbotFirstStart: Resetting conversation.');
      dispatch(ChatbotActions.resetConversation());
    }
  });
  // A call-back that opened the module comes after: it brings a conversation of its own.
  useEffect(() => start(), []);
  const [isCallOpen, setIsCallOpen] = useState(pushNotification !== undefined);
  useClickToCall({
    launchedBy: pushNotification,
    isFirstStart: chatbot?.isChatbotFirstStart === true,
    onLaunchAnswered: () => setIsCallOpen(false),
  });

  const store = useStore<ChatbotRootState>();
  const question = useSelector(selectQuestion);
  const hasConversation = useSelector(selectHasConversation);
  const tellTaken = useEffectEvent(() => {
    // Whoever talks to somebody isn't asked the question any more. A call goes on with a conversation that the service has yet to bring.
    const state = store.getState();
    const isOpen = pushNotification ? isCallOpen || !selectHasConversation(state) : selectQuestion(state) !== undefined;
    if (!isOpen) onTaken?.();
  });
  useEffect(() => tellTaken(), [question, isCallOpen, hasConversation]);

  const isPushKnown = usePushAvailability(additionalProps !== undefined);

  // Offline the request would fail and end the flow; the connection may yet come.
  const hasAsked = useRef(false);
  useEffect(() => {
    if (!isConnected || hasAsked.current) return;
    hasAsked.current = true;
    dispatch(ChatbotActions.getInitialContextRequest());
  }, [dispatch, isConnected]);

  return (
    <>
      <ChatbotNavigation
        isReady={isEnrolled !== undefined && isPushKnown}
        isEnrolled={isEnrolled}
        acceptedLastTermsAndConditions={hasAcceptedTerms}
      />
      <OfflineModal visible={isConnected === false && isEnrolled === undefined} />
    </>
  );
};
