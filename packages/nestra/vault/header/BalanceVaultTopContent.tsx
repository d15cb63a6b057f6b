import { Box, type TypographyAppearance, useCurrencyFormatter } from '@component-factory/base';
import { TextBlockPrivacy, Typography, useActionLabels } from '@component-factory/components';
import { ConvertPxToNumber, createLook, useDesignSystemTheme, usePrivacy } from '@vantor/core/screen-kit';
import { SkeletonLight } from '@vantor/core/widgets/skeletons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { clamp, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import type { Vault } from '#records/types.ts';
import { useMeasures } from '#vault/measures.ts';
import { GoalStateIcon } from './GoalStateIcon.tsx';
import { hasProgress } from './hasProgress.ts';
import { RollingNumber } from './rolling-number/RollingNumber.tsx';

interface BalanceVaultTopContentProps {
  vault: Vault;
  /** How far the list is scrolled. */
  translateY: SharedValue<number>;
  /** As far as this it moves with the list. */
  maxY: number;
  /** The goal's celebration is still to come: its mark waits. */
  showAnimation: boolean;
}

interface Look {
  digitAppearance: TypographyAppearance;
  /** With the goal's amount and the currency. */
  showTotalBalanceInfo: boolean;
  /** The height of the goal's bar. */
  bar: number;
}

const useLook = createLook<Look>({
  tvq: { digitAppearance: 'subtitle-100-04', showTotalBalanceInfo: true, bar: 4 },
  qx: { digitAppearance: 'headline-75-03', showTotalBalanceInfo: false, bar: 8 },
});

/** Beside the goal's own details, which the header holds. */
const usePlace = ({ vault, translateY, maxY }: BalanceVaultTopContentProps, isHidden: boolean) => {
  const { bar } = useLook();
  const { height: screenHeight } = useWindowDimensions();
  const { s5, s6, s7 } = useDesignSystemTheme().spacing;
  const { minHeaderHeight, distOverHeader } = useMeasures();
  const space = ConvertPxToNumber(s6);
  const row = ConvertPxToNumber(s7);
  const top = minHeaderHeight - distOverHeader - space - row - (hasProgress(vault.goalInformation) ? bar + space : 0);
  const style = useAnimatedStyle(() => ({
    transform: [{ translateY: -clamp(translateY.get(), minHeaderHeight - screenHeight, maxY) }],
  }));
  return [styles.place, { top, height: row, marginLeft: ConvertPxToNumber(isHidden ? s5 : s7) }, style];
};

/** What the vault holds. It moves with the header. */
export const BalanceVaultTopContent = (props: BalanceVaultTopContentProps) => {
  const { vault, showAnimation } = props;
  const { balance, currency, goalInformation: goal } = vault;
  const { t } = useTranslation();
  const format = useCurrencyFormatter();
  const { unknownAmount } = useActionLabels();
  const { digitAppearance, showTotalBalanceInfo } = useLook();
  const { privacyMode, localPrivacy, handlePrivacyChange } = usePrivacy();
  const isLate = vault.renewal === 'late';
  const place = usePlace(props, localPrivacy && !isLate);
  if (isLate) {
    return (
      <Animated.View style={place}>
        <SkeletonLight width={87} height={24} borderRadius={8} />
      </Animated.View>
    );
  }

  const symbol = currency === 'EUR' ? '€' : currency;
  const target = goal?.targetBalance;
  const hasTarget = target !== undefined && target !== 0;
  const mark = goal?.goalCompleted && !showAnimation && <GoalStateIcon {...vault} />;
  const spokenBalance = Number.isNaN(balance) ? unknownAmount : `${format(balance)} ${symbol}`;
  const rest = showTotalBalanceInfo && (
    <Typography appearance="body-100-02" colorToken="primary-dark">
      {hasTarget ? ` ${t('nestra.manageGoal.of')} ${format(target, Number.isInteger(target))} ${symbol}` : ` ${symbol}`}
    </Typography>
  );
  const content = (
    <View style={styles.row}>
      <View accessible role="img" aria-label={t('nestra.manageGoal.balance', { amount: spokenBalance })}>
        <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.row}>
          <RollingNumber value={balance} number={format(balance)} digitAppearance={digitAppearance} />
          {!hasTarget && rest}
        </View>
      </View>
      {hasTarget && rest}
      {!privacyMode && mark && <Box sx={{ pl: 's2' }}>{mark}</Box>}
    </View>
  );
  return (
    <Animated.View style={place}>
      <TextBlockPrivacy
        privacyOn={privacyMode}
        variant="dark"
        content={{ type: 'values', size: 'small', floatValue: balance }}
        label={t('nestra.dashboard.hiddenBalance.currentAccount')}
        onPrivacyChange={handlePrivacyChange}
        customContent={content}
      />
      {localPrivacy && mark && <Box sx={{ pl: 's4' }}>{mark}</Box>}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  place: { position: 'absolute', flexDirection: 'row', alignItems: 'center' },
  row: { flexDirection: 'row', alignItems: 'center' },
});
