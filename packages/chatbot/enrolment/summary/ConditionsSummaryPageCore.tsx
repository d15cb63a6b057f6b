import { Box, useSafeAreaInsets } from '@component-factory/base';
import { Button, ComposableTypography, DividerLine, type HeaderSideContent, HeaderTitle, Typography } from '@component-factory/components';
import { ArrowDown } from '@component-factory/icons/aurelle';
import { useFocusEffect } from '@react-navigation/native';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { createLook } from '@vantor/core/screen-kit/brand';
import { ContainerWhiteGrow } from '@vantor/core/screen-kit/containers';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedRef } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { ChatbotFirebaseActionEventsCreators, ChatbotFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { TermsDrawing, TermsDrawingQx } from '#assets/drawings.tsx';
import { ChatbotPaths } from '#navigation/ChatbotPaths.ts';
import { useChatbotNavigation } from '#navigation/useChatbotNavigation.ts';
import { selectHasNewTerms } from '../terms/selectHasNewTerms.ts';
import { CustomBullet, type Notice } from './CustomBullet.tsx';
import { useScrollDownBar } from './useScrollDownBar.ts';

interface CoreProps {
  bulletProps: readonly Notice[];
  startContent?: HeaderSideContent;
  endContent?: HeaderSideContent;
}

const { clickClose, clickContinue } = ChatbotFirebaseActionEventsCreators.onboardingComplete;

const useConditionsSummaryTheme = createLook({
  tvq: { Drawing: TermsDrawing, title: 'headline-75-04', bold: 'headline-75-03', disclaimer: 'body-75-02' },
  qx: { Drawing: TermsDrawingQx, title: 'headline-75-01', bold: 'headline-75-01', disclaimer: 'microcopy-100-01' },
} as const);

const Line = () => (
  <Box sx={{ mv: 's7' }}>
    <DividerLine size="135px" />
  </Box>
);

export const ConditionsSummaryPageCore = ({ bulletProps, startContent, endContent }: CoreProps) => {
  const { t } = useTranslation();
  const { Drawing, title, bold, disclaimer } = useConditionsSummaryTheme();
  const { navigate, goBack } = useChatbotNavigation();
  const { bottom } = useSafeAreaInsets();
  const hasNewTerms = useSelector(selectHasNewTerms);
  const { isHidden, hide, scrollProps, barStyle } = useScrollDownBar();
  const page = useAnimatedRef<Animated.ScrollView>();
  useFocusEffect(useCallback(() => ChatbotFirebaseScreenEventsCreators.showOnboardingComplete(), []));

  const close = () => {
    clickClose();
    NativeBridgeNavigation.dismiss();
  };
  const goOn = () => {
    clickContinue();
    navigate(ChatbotPaths.CHATBOT_CONDITIONS_PDF_PREVIEW);
  };
  const scrollDown = () => {
    page.current?.scrollToEnd({ animated: true });
    hide();
  };
  return (
    <ContainerWhiteGrow disableSafeAreaBottom>
      <HeaderTitle
        disableBackground
        startContent={hasNewTerms ? { type: 'custom' } : { ...(startContent ?? { content: 'arrow' }), onPress: goBack }}
        middleContent={{ title: '' }}
        endContent={{ ...(endContent ?? { content: 'close' }), onPress: close }}
      />
      <Animated.ScrollView ref={page} {...scrollProps} contentContainerStyle={[styles.content, { paddingBottom: bottom }]}>
        <Drawing style={styles.centred} />
        <Box styles={{ flexDirection: 'column' }} sx={{ mv: 's7' }}>
          <ComposableTypography
            text={t(`chatbot.onboarding.conditionSlide1.${hasNewTerms ? 'titleNewTerms' : 'title'}`)}
            baseProps={{ appearance: title, textAlign: 'center' }}
            tags={{ bold: { appearance: bold } }}
          />
        </Box>
        {bulletProps.map((notice) => (
          <CustomBullet key={notice.text} {...notice} />
        ))}
        {hasNewTerms && (
          <Typography appearance="body-100-04" textAlign="center">
            {t('chatbot.onboarding.conditionSlide1.forFreeAsAlways')}
          </Typography>
        )}
        <Box styles={{ flexDirection: 'column', alignItems: 'center' }}>
          {hasNewTerms && <Line />}
          <Typography appearance={disclaimer} textAlign="center">
            {t(`chatbot.onboarding.conditionSlide1.${hasNewTerms ? 'acceptanceCriteriaNewTerms' : 'acceptanceCriteria'}`)}
          </Typography>
          {hasNewTerms && <Line />}
        </Box>
        <Box styles={{ justifyContent: 'center' }} sx={{ mv: 's7' }}>
          <Button appearance="primary" size="xLarge" fixedWidth onPress={goOn}>
            {t('chatbot.onboarding.conditionSlide1.buttonText')}
          </Button>
        </Box>
      </Animated.ScrollView>
      {!isHidden && (
        <Animated.View style={[styles.bar, barStyle]}>
          <Box
            styles={{ justifyContent: 'center' }}
            sx={{ bg: 'color_01.50', pt: 's6', shadow: 'shadow_04' }}
            style={{ paddingBottom: 16 + bottom }}
          >
            <Button appearance="primary" size="small" leftIcon={{ source: ArrowDown.Outline }} onPress={scrollDown}>
              {t('chatbot.onboarding.conditionSlide1.buttonText')}
            </Button>
          </Box>
        </Animated.View>
      )}
    </ContainerWhiteGrow>
  );
};

const styles = StyleSheet.create({
  content: { paddingHorizontal: 24 },
  centred: { alignSelf: 'center' },
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
