import { NativeBridgeEvents, NativeModuleLifecycleEvents } from '@vantor/core/bridges';
import { describeFailure } from '@vantor/core/effects';
import { useModalContext } from '@vantor/core/screen-kit/modal';
import { noop } from 'es-toolkit';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { NativeEventEmitter } from 'react-native';
import { useStore } from 'react-redux';
import { v4 as uuid } from 'uuid';
import * as v from 'valibot';
import type { ClickToCallNotification } from '#messages/index.ts';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { isNewForm } from '#state/panelMessages.ts';
import { selectChatbotContextExitConfirmation } from '#state/selectors.ts';

const EVENT = NativeBridgeEvents.RNPushNotificationsModule;
const id = v.pipe(v.string(), v.nonEmpty());
const notificationSchema = v.object({ serviceId: id, conversationId: id, notificationId: id });

const listen = (onEvent: (payload: unknown) => void) => {
  try {
    console.log(`Registering NativeEventEmitter to ${EVENT}...`);
    const subscription = new NativeEventEmitter(NativeModuleLifecycleEvents).addListener(EVENT, onEvent);
    console.log(`Successfully registered NativeEventEmitter to ${EVENT}`);
    return subscription;
  } catch (error) {
    console.log(`Error registering NativeEventEmitter to ${EVENT}. Error: `, describeFailure(error));
    return undefined;
  }
};

type ClickToCallOptions = {
  /** The notification that opened the module. */
  launchedBy: unknown;
  /** Nothing is in progress that the customer could lose. */
  isFirstStart: boolean;
  /** The customer talks to somebody now, or doesn't want to. */
  onLaunchAnswered: () => void;
};

/** Goes on with a conversation when a person of the bank's can talk to the customer. */
export const useClickToCall = ({ launchedBy, isFirstStart, onLaunchAnswered }: ClickToCallOptions): void => {
  const { t } = useTranslation();
  const { openModal, closeModal } = useModalContext();
  const store = useStore<ChatbotRootState>();

  const resume = (returnToAssistant: ClickToCallNotification) => {
    store.dispatch(ChatbotActions.resetConversation());
    store.dispatch(ChatbotActions.toggleIsReturnToAssistant({ isReturnToAssistant: true }));
    store.dispatch(ChatbotActions.sendActionRequest({ localId: uuid(), action: { type: 'ReturnToAssistant', returnToAssistant } }));
  };

  const answer = useEffectEvent((payload: unknown, onAnswered = noop) => {
    console.log('Received event pushNotification with payload: ', payload);
    if (!v.is(notificationSchema, payload)) {
      onAnswered();
      return;
    }
    const state = store.getState();
    const isBusy = selectChatbotContextExitConfirmation(state) || state.appState.chatbot.messages.some(isNewForm);
    if (isFirstStart || !isBusy) {
      resume(payload);
      onAnswered();
      return;
    }
    const close = () => {
      closeModal();
      onAnswered();
    };
    const onAccept = () => {
      resume(payload);
      close();
    };
    openModal({
      title: t('chatbot.c2c.title'),
      description: t('chatbot.c2c.description'),
      primaryButton: { label: t('chatbot.c2c.continue'), onPress: onAccept },
      secondaryButton: { label: t('chatbot.c2c.cancel'), onPress: close },
    });
  });

  const answerLaunch = useEffectEvent(() => {
    if (launchedBy) answer(launchedBy, onLaunchAnswered);
  });

  useEffect(() => {
    const subscription = listen((payload) => answer(payload));
    answerLaunch();
    return () => subscription?.remove();
  }, []);
};
