import { Box, useSafeAreaInsets } from '@component-factory/base';
import { Link, Lottie } from '@component-factory/components';
import { Faqs } from '@component-factory/icons/aurelle';
import { useFocusEffect } from '@react-navigation/native';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { ContinueButton, createLook, Header } from '@vantor/core/screen-kit';
import { type ComponentRef, useCallback, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { useValidation } from '#accounts/useValidation.ts';
import { NestraFirebaseActionEventsCreators, NestraFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { StartContainer } from '#components/StartContainer.tsx';
import { TryAgain } from '#components/TryAgain.tsx';
import { useAnimationsOnboarding } from '#onboarding/useAnimationsOnboarding.ts';
import { useIsEnglish } from '#onboarding/useIsEnglish.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { ListStartOnboarding } from './ListStartOnboarding.tsx';
import { StepsBannerStartOnboarding } from './StepsBannerStartOnboarding.tsx';
import { TitleStartOnboarding } from './TitleStartOnboarding.tsx';
import { useWayOn } from './useWayOn.ts';

const useLook = createLook({ tvq: { isHeaderOver: false, height: 241 }, qx: { isHeaderOver: true, height: 320 } });
const OVER = { position: 'absolute', zIndex: 99 } as const;
const SHEET_TOP = 177;
const HEADER_HEIGHT = 64;

/** The light sheet behind the content. */
const LayerBackground = () => (
  <Box styles={{ position: 'absolute', top: SHEET_TOP, bottom: 0, width: '100%', borderTopLeftRadius: 72 }} sx={{ bg: 'color_01.50' }} />
);

const Animation = ({ height }: { height: number }) => {
  const { getWelcomeEN, getWelcomePT } = useAnimationsOnboarding().Animations;
  const isEnglish = useIsEnglish();
  const [animation] = useState(() => (isEnglish ? getWelcomeEN() : getWelcomePT()));
  return <Lottie animationData={animation} loop={false} width="100%" height={height} native={{ resizeMode: 'cover' }} />;
};

const LinkStart = () => {
  const { t } = useTranslation();
  const { navigate } = useNestraNavigation();
  const open = () => {
    NestraFirebaseActionEventsCreators.start.help();
    navigate(NestraPaths.NESTRA_FAQS);
  };
  return (
    <Box styles={{ justifyContent: 'center' }}>
      <Link size="medium" startContent={Faqs.Outline} middleContent={t('nestra.onboarding.start.link')} onPress={open} />
    </Box>
  );
};

/** Welcomes a customer who has no vaults, and leads to what comes first for them. */
export const StartPage = () => {
  const { t } = useTranslation();
  const { isHeaderOver, height } = useLook();
  const { top } = useSafeAreaInsets();
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  /** The header stands over the light sheet. */
  const [isOnSheet, setIsOnSheet] = useState(false);
  const { firstAccount, isKnown, goOn } = useWayOn();
  const retry = useValidation(firstAccount);
  useFocusEffect(useCallback(() => NestraFirebaseScreenEventsCreators.start(), []));

  const start = () => {
    NestraFirebaseActionEventsCreators.start.continue();
    goOn();
  };
  return (
    <StartContainer>
      <Box
        styles={{ width: '100%', flexDirection: 'column', ...(isHeaderOver && { ...OVER, top }) }}
        sx={{ bg: isHeaderOver && isOnSheet ? 'color_01.50' : undefined }}
      >
        <Header isDark={isHeaderOver && !isOnSheet} onPressClose={() => NativeBridgeNavigation.dismiss()} />
      </Box>
      <ScrollView
        ref={scroll}
        bounces={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setIsOnSheet(nativeEvent.contentOffset.y > SHEET_TOP - HEADER_HEIGHT)}
        contentContainerStyle={{ flexGrow: 1, justifyContent: 'space-between' }}
      >
        <LayerBackground />
        <Animation height={height} />
        <TitleStartOnboarding />
        <ListStartOnboarding />
        <StepsBannerStartOnboarding scrollviewRef={scroll} />
        <LinkStart />
        {retry && !isKnown && <TryAgain onPress={retry} />}
        <ContinueButton button={{ children: t('nestra.onboarding.start.button'), disabled: !isKnown, onPress: start }} />
      </ScrollView>
    </StartContainer>
  );
};
