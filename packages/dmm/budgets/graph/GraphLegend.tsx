import { Box, type ColorValue } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { Marker } from './Marker.tsx';
import type { BudgetColor } from './toBudgetSegments.ts';

interface GraphLegendProps {
  /** Those of the ring. */
  colors: Readonly<Record<BudgetColor, ColorValue>>;
  showSpent: boolean;
  showUpcoming: boolean;
  isCurrentCycle?: boolean;
}

const useAppearance = createLook({ tvq: 'microcopy-100-02', qx: 'microcopy-100-01' } as const);

export const GraphLegend = ({ colors, showSpent, showUpcoming, isCurrentCycle }: GraphLegendProps) => {
  const { t } = useTranslation();
  const appearance = useAppearance();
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
      {showUpcoming && entry(colors.upcoming, t('DMM.budgets.generalBudgetDetail.scheduled'))}
      {showSpent && entry(colors.spent, t(`DMM.budgets.generalBudgetDetail.${isCurrentCycle ? 'hasSpent' : 'hasSpentClosedCycle'}`))}
    </Box>
  );
};
