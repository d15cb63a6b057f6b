import { Box } from '@component-factory/base';
import { Lottie, Typography, useActionLabels } from '@component-factory/components';
import { MobileCancel } from '@component-factory/icons/solenne';
import { useFocusEffect } from '@react-navigation/native';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { useThrottleCallback } from '@vantor/core/screen-kit/hooks';
import { Onboarding } from '@vantor/core/widgets/stories';
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ChatbotFirebaseActionEventsCreators, ChatbotFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { Animations } from '#assets/Animations.ts';
import { ChatbotLogo } from '#header/ChatbotLogo.tsx';
import { ChatbotPaths } from '#navigation/ChatbotPaths.ts';
import { useChatbotNavigation } from '#navigation/useChatbotNavigation.ts';
import { Conversation } from './Conversation.tsx';
import { getMessages } from './getMessages.ts';
import { useAutomaticMessages } from './useAutomaticMessages.ts';
import { useCustomerName } from './useCustomerName.ts';

const { onboarding1, onboarding2, onboarding3, onboarding4 } = ChatbotFirebaseActionEventsCreators;
const { showOnboarding1, showOnboarding2, showOnboarding3 } = ChatbotFirebaseScreenEventsCreators;
/** Then the assistant waits for the customer. */
const FIRST_PART = 4;

const ChatOnboardingWelcomeSlideQx = () => {
  const { t } = useTranslation();
  useFocusEffect(useCallback(() => showOnboarding1(), []));
  return (
    <Box styles={{ flex: 1, flexDirection: 'column', alignItems: 'center', justifyContent: 'center' }} sx={{ ph: 's7', gap: 16 }}>
      <Lottie animationData={Animations.getOnboardingQx()} width={176} height={176} />
      <Typography accessibilityRole="header" appearance="headline-100-03" textAlign="center">
        {t('chatbot.onboarding.slide1.title.greeting')}
      </Typography>
      <Typography appearance="body-100-01" textAlign="center">
        {t('chatbot.onboarding.slide1.subtitle')}
      </Typography>
    </Box>
  );
};

const ChatOnboardingConversationQx = () => {
  const { t } = useTranslation();
  const { navigate } = useChatbotNavigation();
  const messages = getMessages(t, useCustomerName());
  const { visibleMessages, start } = useAutomaticMessages({ messages, initialCount: FIRST_PART });
  const [hasAskedForMore, setHasAskedForMore] = useState(false);
  useFocusEffect(useCallback(() => showOnboarding2(), []));

  const askForMore = () => {
    start(messages.length);
    setHasAskedForMore(true);
    onboarding3.clickContinue();
    showOnboarding3();
  };
  const goOn = () => {
    navigate(ChatbotPaths.CHATBOT_CONDITIONS_PDF_PREVIEW);
    onboarding4.clickContinue();
  };
  const { callback: answer } = useThrottleCallback(() => (hasAskedForMore ? goOn() : askForMore()));
  const close = () => {
    (hasAskedForMore ? onboarding3 : onboarding2).clickClose();
    NativeBridgeNavigation.dismiss();
  };
  return <Conversation header={<ChatbotLogo />} visibleMessages={visibleMessages} onPressItem={answer} onPressClose={close} />;
};

const SLIDES = [{ title: 'Bem-vindo', component: <ChatOnboardingWelcomeSlideQx /> }, { component: null }];

/** A welcome, and then a conversation. */
export const ChatOnboardingQx = () => {
  const [slide, setSlide] = useState(0);
  const accessibilityLabel = useActionLabels().close;
  const close = () => {
    onboarding1.clickClose();
    NativeBridgeNavigation.dismiss();
  };
  if (slide > 0) return <ChatOnboardingConversationQx />;
  return (
    <Onboarding
      slides={SLIDES}
      slideAnimation="right"
      disableResetOnFocus
      onChange={setSlide}
      onClose={close}
      endContent={{
        type: 'svg',
        content: { source: MobileCancel.Fill },
        accessibility: { accessibilityLabel },
      }}
    />
  );
};
