import { Box, type ColorValue, type TypographyAppearance } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { Marker } from './Marker.tsx';

interface GraphLegendProps {
  showSpent: boolean;
  showUpcoming: boolean;
  isCurrentCycle?: boolean;
}

interface BrandProps {
  appearance: TypographyAppearance;
  scheduledColor: ColorValue;
  spentColor: ColorValue;
}

const GraphLegendCore = ({
  showSpent,
  showUpcoming,
  isCurrentCycle,
  appearance,
  scheduledColor,
  spentColor,
}: GraphLegendProps & BrandProps) => {
  const { t } = useTranslation();
  const entry = (color: ColorValue, text: string) => (
    <Box styles={{ alignItems: 'center' }}>
      <Marker color={color} />
      <Typography appearance={appearance} colorToken="secondary-light">
        {text}
      </Typography>
    </Box>
  );
  return (
    <Box sx={{ justifyContent: 'center', gap: 's7', mt: 's6' }}>
      {showUpcoming && entry(scheduledColor, t('DMM.budgets.generalBudgetDetail.scheduled'))}
      {showSpent && entry(spentColor, t(`DMM.budgets.generalBudgetDetail.${isCurrentCycle ? 'hasSpent' : 'hasSpentClosedCycle'}`))}
    </Box>
  );
};

const GraphLegendTvq = (props: GraphLegendProps) => (
  <GraphLegendCore {...props} appearance="microcopy-100-02" scheduledColor="color_01.400" spentColor="color_01.90" />
);
const GraphLegendQx = (props: GraphLegendProps) => (
  <GraphLegendCore {...props} appearance="microcopy-100-01" scheduledColor="#2D446C" spentColor="color_01.80" />
);

export const GraphLegend = withMultiApp({ tvq: GraphLegendTvq, qx: GraphLegendQx });
