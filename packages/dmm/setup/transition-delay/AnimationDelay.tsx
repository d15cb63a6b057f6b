import type { TypographyAppearance } from '@component-factory/base';
import { HeaderTitle, Lottie, type LottieProps, Typography } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { Animations } from '#components/animations/Animations.ts';
import { goToAccounts } from '../leaving/goToAccounts.ts';

interface AnimationDelayProps {
  /** A notification will tell when the dashboard is ready. */
  isNotified: boolean;
}

interface Look {
  lottie: Pick<LottieProps, 'animationData' | 'width' | 'height'>;
  titleAppearance: TypographyAppearance;
  subtitleAppearance: TypographyAppearance;
}

const AnimationDelayCore = ({ isNotified, lottie, titleAppearance, subtitleAppearance }: AnimationDelayProps & Look) => {
  const { t } = useTranslation();
  return (
    <>
      <HeaderTitle disableBackground endContent={{ content: 'close', onPress: goToAccounts }} />
      <ScrollView bounces={false} contentContainerStyle={styles.body}>
        <Lottie loop {...lottie} />
        <Typography appearance={titleAppearance} textAlign="center">
          {t('DMM.setupTransitionDelay.title')}
        </Typography>
        {isNotified && (
          <Typography appearance={subtitleAppearance} textAlign="center">
            {t('DMM.setupTransitionDelay.subtitle')}
          </Typography>
        )}
      </ScrollView>
    </>
  );
};

const AnimationDelayTvq = (props: AnimationDelayProps) => (
  <AnimationDelayCore
    {...props}
    lottie={{ animationData: Animations.getSetupPreparingTvq(), width: useWindowDimensions().width }}
    titleAppearance="headline-75-02"
    subtitleAppearance="body-100-02"
  />
);
const AnimationDelayQx = (props: AnimationDelayProps) => (
  <AnimationDelayCore
    {...props}
    lottie={{ animationData: Animations.getSetupPreparingQx(), width: 275, height: 150 }}
    titleAppearance="subtitle-200-01"
    subtitleAppearance="body-100-01"
  />
);

export const AnimationDelay = withMultiApp({ tvq: AnimationDelayTvq, qx: AnimationDelayQx });

const styles = StyleSheet.create({
  body: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, paddingHorizontal: 32, paddingBottom: 56 },
});
