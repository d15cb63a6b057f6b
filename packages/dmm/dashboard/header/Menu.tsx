import { type IconButtonAppearance, type IconForm, type TypographyAppearance, useSafeAreaInsets } from '@component-factory/base';
import { CoachMark, HeaderTitle, IconButton, Typography, useActionLabels } from '@component-factory/components';
import { NavMenu } from '@component-factory/icons/aurelle';
import { ArrowLeft } from '@component-factory/icons/solenne';
import { NativeBridgeNavigation, NativeModuleSideMenu } from '@vantor/core/bridges';
import { useDesignSystemTheme, withMultiApp } from '@vantor/core/screen-kit';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import Animated, { Extrapolation, interpolate, type SharedValue, useAnimatedReaction, useAnimatedStyle } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useSelector } from 'react-redux';
import { MENU_HEIGHT } from '#constants/limits.ts';
import { useCycleName } from '#cycles/useCycleName.ts';
import { selectSelectedCycleContext } from '#state/cycles/selectors.ts';
import { CalloutHeader } from './CalloutHeader.tsx';
import { PrivacyEye } from './PrivacyEye.tsx';
import { useReviewMark } from './useReviewMark.ts';

interface MenuProps {
  /** How far the page is scrolled. */
  scrollY: SharedValue<number>;
}

type CoreProps = MenuProps & {
  leadingButton: { iconSource: IconForm; appearance: IconButtonAppearance; label: string; onPress: () => void };
  titleAppearance: TypographyAppearance;
};

const { CLAMP } = Extrapolation;
/** How far the page scrolls before its first text reaches the header, and then the icons. */
const COVERING = [8, 24];

/** Comes in from above while the page's own title leaves. */
const Title = ({ scrollY, appearance }: MenuProps & { appearance: TypographyAppearance }) => {
  const toName = useCycleName();
  const cycle = useSelector(selectSelectedCycleContext);
  const place = useAnimatedStyle(() => ({
    opacity: interpolate(scrollY.value, [90, 110], [0, 1], CLAMP),
    transform: [{ translateY: interpolate(scrollY.value, [90, 110], [-10, 0], CLAMP) }],
  }));
  const [isShown, setIsShown] = useState(false);
  useAnimatedReaction(
    () => scrollY.value > 90,
    (isLow, wasLow) => {
      if (isLow !== wasLow) scheduleOnRN(setIsShown, isLow);
    },
  );
  return (
    <Animated.View aria-hidden={!isShown} style={place}>
      <Typography appearance={appearance} colorToken="primary-light" numberOfLines={1}>
        {cycle ? toName(cycle) : ''}
      </Typography>
    </Animated.View>
  );
};

const ReviewMark = ({ onClose }: { onClose: () => void }) => {
  const { t } = useTranslation();
  return (
    <View style={styles.coachMark}>
      <CoachMark variant="light" arrowPlacement="topEnd" description={t('DMM.walkthrough.reviewTooltip')} onCloseButtonPress={onClose} />
    </View>
  );
};

const MenuCore = ({ scrollY, leadingButton, titleAppearance }: CoreProps) => {
  const { top } = useSafeAreaInsets();
  const { colorPalette } = useDesignSystemTheme();
  const { isShown, close } = useReviewMark();
  const band = useAnimatedStyle(() => ({ opacity: interpolate(scrollY.value, COVERING, [0, 1], CLAMP) }));
  return (
    <View style={{ paddingTop: top }}>
      <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: colorPalette.color_01[50] }, band]} />
      <View style={styles.row}>
        <HeaderTitle
          disableBackground
          startContent={{
            type: 'custom',
            content: (
              <IconButton
                size="large"
                iconSource={leadingButton.iconSource}
                appearance={leadingButton.appearance}
                accessibility={{ accessibilityLabel: leadingButton.label }}
                onPress={leadingButton.onPress}
              />
            ),
          }}
          middleContent={{ type: 'custom', content: <Title scrollY={scrollY} appearance={titleAppearance} /> }}
          endContent={{
            type: 'custom',
            content: (
              <>
                <PrivacyEye />
                <CalloutHeader walkthroughTooltipHighlight={isShown} />
              </>
            ),
          }}
        />
      </View>
      {isShown && <ReviewMark onClose={close} />}
    </View>
  );
};

const MenuTvq = (props: MenuProps) => (
  <MenuCore
    {...props}
    leadingButton={{
      iconSource: NavMenu.Outline,
      appearance: 'primary-400',
      label: 'Menu',
      onPress: () => NativeModuleSideMenu?.toggleSideMenu(),
    }}
    titleAppearance="microcopy-100-07"
  />
);
const MenuQx = (props: MenuProps) => {
  const { back } = useActionLabels();
  return (
    <MenuCore
      {...props}
      leadingButton={{
        iconSource: ArrowLeft.Fill,
        appearance: 'primary-500',
        label: back,
        onPress: () => NativeBridgeNavigation.dismiss(),
      }}
      titleAppearance="subtitle-100-02"
    />
  );
};

/** The dashboard's header, which stays at the top of the page. */
export const Menu = withMultiApp({ tvq: MenuTvq, qx: MenuQx });

const styles = StyleSheet.create({
  row: { height: MENU_HEIGHT, justifyContent: 'center' },
  coachMark: { position: 'absolute', top: '100%', right: 8 },
});
