import type { TypographyAppearance } from '@component-factory/base';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import Animated, { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { TitleWithInfo } from '#components/info/TitleWithInfo.tsx';
import { DETAIL_TITLE_HEIGHT } from '#widgets/saved-invested/constants.ts';

interface TitleProps {
  /** Of the list, in points. */
  scrollY: SharedValue<number>;
}

const TitleCore = ({ scrollY, titleAppearance }: TitleProps & { titleAppearance: TypographyAppearance }) => {
  const { t } = useTranslation();
  const leaving = useAnimatedStyle(() => {
    const progress = interpolate(scrollY.value, [0, DETAIL_TITLE_HEIGHT], [0, 1], Extrapolation.CLAMP);
    return { opacity: 1 - progress, transform: [{ translateY: -DETAIL_TITLE_HEIGHT * progress }] };
  });
  return (
    <Animated.View style={[styles.title, leaving]}>
      <TitleWithInfo
        text={`${t('DMM.offCycleTransactions.list.title')} <icon/>`}
        baseAppearance={titleAppearance}
        boldAppearance={titleAppearance}
        info={{ title: t('DMM.offCycleTransactions.tooltip.title'), subTitle: t('DMM.offCycleTransactions.tooltip.text') }}
        bottomSafeArea={64}
      />
    </Animated.View>
  );
};

const useTitleAppearance = createLook({ tvq: 'headline-75-02', qx: 'subtitle-200-01' } as const);

/** The page's large title, which explains the page and leaves when the list is scrolled. */
export const Title = (props: TitleProps) => <TitleCore {...props} titleAppearance={useTitleAppearance()} />;

const styles = StyleSheet.create({ title: { width: '100%' } });
