import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { useTranslation } from 'react-i18next';
import Animated, { FadeIn, FadeInUp } from 'react-native-reanimated';
import { AnimatedImage } from './AnimatedImage.tsx';

interface ConclusionGoalInfoProps {
  image?: string;
  goalName: string;
}

const TITLE = FadeInUp.delay(900);
const NAME = FadeIn.delay(1400);

/** Tells which goal was created. */
export const ConclusionGoalInfo = ({ image, goalName }: ConclusionGoalInfoProps) => {
  const { t } = useTranslation();
  return (
    <Box styles={{ flexDirection: 'column', padding: 24 }} sx={{ gap: 's6' }}>
      <AnimatedImage image={image} />
      <Animated.View entering={TITLE}>
        <Typography accessibilityRole="header" appearance="headline-100-02">
          {t('nestra.newGoal.conclusion.title')}
        </Typography>
      </Animated.View>
      <Animated.View entering={NAME}>
        <Typography appearance="subtitle-200-01">{t('nestra.newGoal.conclusion.subtitle')}</Typography>
        <Typography appearance="subtitle-200-02">{goalName}</Typography>
      </Animated.View>
    </Box>
  );
};
