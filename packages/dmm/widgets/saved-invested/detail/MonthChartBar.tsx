import { Box, type ColorToken, useCurrencyFormatter } from '@component-factory/base';
import { LinearGradient, Typography, useActionLabels } from '@component-factory/components';
import { BaseContainerConstants, createLook } from '@vantor/core/screen-kit';
import { TouchableFeedback } from '@vantor/core/widgets';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { getLabelColor } from '../utilities.ts';
import { BAR_WIDTH, CHART_TOTAL_HEIGHT, getBarHeight } from './measures.ts';

interface MonthChartBarProps {
  isSelected: boolean;
  amount: number;
  maxAmount: number;
  /** The month's short name. */
  label: string;
  /** Its full name, for screen readers. */
  name: string;
  onPress: () => void;
}

const useLook = createLook<Record<'backgroundColorBarDefault' | 'backgroundColorBarPressed', ColorToken>>({
  tvq: { backgroundColorBarDefault: 'color_01.80', backgroundColorBarPressed: 'color_02.90' },
  qx: { backgroundColorBarDefault: 'color_01.70', backgroundColorBarPressed: 'color_02.100' },
});

/** A month's bar above its name. */
export const MonthChartBar = ({ isSelected, amount, maxAmount, label, name, onPress }: MonthChartBarProps) => {
  const { t } = useTranslation();
  const { backgroundColorBarDefault, backgroundColorBarPressed } = useLook();
  const toCurrency = useCurrencyFormatter();
  const { unknownAmount } = useActionLabels();
  const spokenAmount = Number.isNaN(amount) ? unknownAmount : `${toCurrency(amount)} ${t('DMM.suffixValue')}`;
  return (
    <View>
      <View style={styles.label} aria-hidden importantForAccessibility="no-hide-descendants">
        <Typography appearance="microcopy-100-06" colorsLevel={getLabelColor(isSelected)} sx={{ mt: 's2' }}>
          {label}
        </Typography>
      </View>
      <TouchableFeedback
        selected={isSelected}
        onPress={onPress}
        accessibility={{ accessibilityLabel: `${name}, ${spokenAmount}` }}
        defaultStyles={{ position: 'absolute', inset: 0, flexDirection: 'column', alignItems: 'center' }}
        styles={{ pressed: { opacity: 0.7 } }}
      >
        <Box style={{ height: CHART_TOTAL_HEIGHT }} styles={{ alignItems: 'flex-end' }}>
          <Box
            sx={{ br: 'xxxSmall', overflow: 'hidden', bg: backgroundColorBarDefault }}
            style={{ width: BAR_WIDTH, height: getBarHeight(amount, maxAmount) }}
          >
            {isSelected && (
              <LinearGradient
                {...BaseContainerConstants.GRADIENT}
                colors={[{ value: 'color_02.80' }, { value: backgroundColorBarPressed }]}
              />
            )}
          </Box>
        </Box>
      </TouchableFeedback>
    </View>
  );
};

const styles = StyleSheet.create({ label: { minWidth: BAR_WIDTH, paddingTop: CHART_TOTAL_HEIGHT, alignItems: 'center' } });
