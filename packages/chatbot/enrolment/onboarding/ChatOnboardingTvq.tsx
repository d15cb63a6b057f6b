import { Box } from '@component-factory/base';
import { Button } from '@component-factory/components';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming, ZoomIn } from 'react-native-reanimated';
import { ChatbotFirebaseActionEventsCreators } from '#analytics/index.ts';
import { AssistantDrawing } from '#assets/drawings.tsx';
import { ChatbotPaths } from '#navigation/ChatbotPaths.ts';
import { useChatbotNavigation } from '#navigation/useChatbotNavigation.ts';
import { Conversation } from './Conversation.tsx';
import { getChatbotMessages } from './getChatbotMessages.ts';
import { useAutomaticMessages } from './useAutomaticMessages.ts';
import { useCustomerName } from './useCustomerName.ts';

const { clickClose, clickContinue } = ChatbotFirebaseActionEventsCreators.onboarding4;
const LARGE = { side: 96, marginTop: 32 };
const SMALL = { side: 40, marginTop: 0 };
/** When the third message comes. */
const SHRINKS_AFTER = 3600;

const ShrinkingAssistant = () => {
  const shrinking = useSharedValue(0);
  useEffect(() => {
    shrinking.set(withDelay(SHRINKS_AFTER, withTiming(1, { duration: 500 })));
  }, [shrinking]);
  const style = useAnimatedStyle(() => {
    const share = shrinking.get();
    const side = LARGE.side + (SMALL.side - LARGE.side) * share;
    return { width: side, height: side, marginTop: LARGE.marginTop * (1 - share) };
  });
  return (
    <Animated.View entering={ZoomIn} style={style}>
      <AssistantDrawing />
    </Animated.View>
  );
};

/** The assistant talks of itself; the customer can go on at any time. */
export const ChatOnboardingTvq = () => {
  const { t } = useTranslation();
  const { navigate } = useChatbotNavigation();
  const { visibleMessages } = useAutomaticMessages({ messages: getChatbotMessages(t, useCustomerName()) });
  const close = () => {
    clickClose();
    NativeBridgeNavigation.dismiss();
  };
  const goOn = () => {
    navigate(ChatbotPaths.CHATBOT_CONDITIONS_PDF_PREVIEW);
    clickContinue();
  };
  return (
    <>
      <Conversation header={<ShrinkingAssistant />} visibleMessages={visibleMessages} onPressClose={close} />
      <Box sx={{ p: 's6' }}>
        <Button appearance="primary" size="xxLarge" fullWidth onPress={goOn}>
          {t('chatbot.onboarding.slide2.button2')}
        </Button>
      </Box>
    </>
  );
};
