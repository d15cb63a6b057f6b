import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { ConvertPxToNumber, useDesignSystemTheme, withMultiApp } from '@vantor/core/screen-kit';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { type LayoutRectangle, View } from 'react-native';
import LinearGradient from 'react-native-linear-gradient';
import type { Vault } from '#records/types.ts';
import { useMeasures } from '#vault/measures.ts';
import { GoalInformation } from './GoalInformation.tsx';

interface VaultInformationProps {
  vault: Vault;
  /** Told the measures of the goal, without the band below it. */
  onLayoutChanged: (layout: LayoutRectangle) => void;
}

interface CoreProps extends VaultInformationProps {
  /** Between the goal and the band. */
  distOverHeader: number;
  titleGoalBottomSpacing?: number;
  /** The band. */
  bottomComponent: ReactNode;
}

const VaultInformationCore = ({ vault, onLayoutChanged, distOverHeader, titleGoalBottomSpacing, bottomComponent }: CoreProps) => (
  <View>
    <View style={{ marginBottom: distOverHeader }} onLayout={({ nativeEvent }) => onLayoutChanged(nativeEvent.layout)}>
      <GoalInformation vault={vault} titleGoalBottomSpacing={titleGoalBottomSpacing} />
    </View>
    {bottomComponent}
  </View>
);

const FADING = { colors: ['rgba(255, 255, 255, 1)', 'rgba(255, 255, 255, 0)'], locations: [0.4929, 1] };

/** The list comes out from under a white band. */
const VaultInformationTvq = (props: VaultInformationProps) => {
  const { gradientHeight, distOverHeader } = useMeasures();
  const radius = ConvertPxToNumber(useDesignSystemTheme().spacing.s7);
  const band = {
    marginVertical: -gradientHeight / 2,
    borderTopLeftRadius: radius,
    borderTopRightRadius: radius,
    overflow: 'hidden',
  } as const;
  return (
    <VaultInformationCore
      {...props}
      distOverHeader={distOverHeader}
      bottomComponent={
        <View style={band}>
          <LinearGradient {...FADING} style={{ height: gradientHeight }} />
        </View>
      }
    />
  );
};

const VaultInformationQx = (props: VaultInformationProps) => {
  const { t } = useTranslation();
  const { gradientHeight } = useMeasures();
  const { s2, s6 } = useDesignSystemTheme().spacing;
  const { targetDate, missingDays = 0 } = props.vault.goalInformation ?? {};
  return (
    <VaultInformationCore
      {...props}
      distOverHeader={-ConvertPxToNumber(s6)}
      titleGoalBottomSpacing={ConvertPxToNumber(s2)}
      bottomComponent={
        <Box styles={{ height: gradientHeight }} sx={{ pl: 's7', pt: 's2' }}>
          {targetDate && missingDays > 0 && (
            <Typography appearance="microcopy-100-01" colorToken="primary-dark">
              {missingDays === 1 ? t('nestra.manageGoal.oneDayLeft') : t('nestra.manageGoal.daysLeft', { daysLeft: missingDays })}
            </Typography>
          )}
        </Box>
      }
    />
  );
};

/** The vault's goal, at the lower end of the header. */
export const VaultInformation = withMultiApp({ tvq: VaultInformationTvq, qx: VaultInformationQx });
