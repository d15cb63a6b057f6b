import { Box } from '@component-factory/base';
import { Lottie, Overlay, Typography } from '@component-factory/components';
import { useDesignSystemTheme } from '@vantor/core/screen-kit';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { Animations } from '#animations/index.ts';

const SHOWN_FOR = 4400;
const FADING = 700;
const ENTRANCE = FadeIn.delay(500).duration(FADING);
const EXIT = FadeOut.duration(FADING);

interface CongratulationsOverlayProps {
  /** Its time is up, or the customer has touched it. */
  handleAnimationFinish: () => void;
}

/** Celebrates a goal that was reached. */
export const CongratulationsOverlay = ({ handleAnimationFinish }: CongratulationsOverlayProps) => {
  const { t } = useTranslation();
  const { colorPalette } = useDesignSystemTheme();
  const finish = useEffectEvent(handleAnimationFinish);
  useEffect(() => {
    const timer = setTimeout(() => finish(), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Animated.View entering={ENTRANCE} exiting={EXIT} style={styles.layer} onTouchStart={handleAnimationFinish}>
      <Overlay blurAmount={20} backgroundColor={`${colorPalette.color_01[500]}B3`} zIndex={0} />
      <Box styles={{ flexDirection: 'column', alignItems: 'center', zIndex: 1 }} sx={{ ph: 's7', gap: 's3' }}>
        <Typography appearance="body-400-02" colorToken="primary-dark" textAlign="center">
          {t('nestra.manageGoal.congratulations.title')}
        </Typography>
        <Typography appearance="body-200-01" colorToken="primary-dark" textAlign="center">
          {t('nestra.manageGoal.congratulations.subtitle')}
        </Typography>
      </Box>
      <Animated.View style={styles.confetti}>
        <Lottie animationData={Animations.getConfetti()} width="100%" height="100%" native={{ resizeMode: 'cover' }} />
      </Animated.View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 1, alignItems: 'center', justifyContent: 'center' },
  confetti: { ...StyleSheet.absoluteFill, zIndex: 2, pointerEvents: 'none' },
});
