import { ComposableTypography, escapeMarkup, Typography } from '@component-factory/components';
import { useTranslation } from 'react-i18next';
import Animated, { FadeIn, FadeInUp } from 'react-native-reanimated';
import { ANIMATION_TEXT_1_DELAY, ANIMATION_TEXT_2_DELAY } from './conclusionTimes.ts';

const TEXTS = FadeInUp.delay(ANIMATION_TEXT_1_DELAY);
const DESCRIPTION = FadeIn.delay(ANIMATION_TEXT_2_DELAY);
const BOLD = { b: { appearance: 'headline-100-02' } } as const;

/** Says where the money went. */
export const WithdrawMoneyConclusionTexts = ({ destination: selectedDestination }: { destination: string }) => {
  const { t } = useTranslation();
  return (
    <Animated.View entering={TEXTS}>
      <Typography accessibilityRole="header" appearance="headline-100-02" sx={{ mb: 's6' }}>
        {t('nestra.operations.conclusion.text')}
      </Typography>
      <Animated.View entering={DESCRIPTION}>
        <ComposableTypography
          text={t('nestra.operations.conclusion.description', { selectedDestination: escapeMarkup(selectedDestination) })}
          baseProps={{ appearance: 'headline-100-04' }}
          tags={BOLD}
        />
      </Animated.View>
    </Animated.View>
  );
};
