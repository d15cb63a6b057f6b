import { Box, type ElementSizeKey, type TypographyAppearance, type TypographyColorToken } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { CurrencyWithPrivacy } from '#components/amounts/CurrencyWithPrivacy.tsx';
import { WidgetTitle } from '#widgets/frame/WidgetTitle.tsx';
import { useGetBudgetStatus } from '../figures/useGetBudgetStatus.ts';

type BudgetStatusProps = Parameters<typeof useGetBudgetStatus>[0];

interface BrandProps {
  label: { appearance: TypographyAppearance; colorToken: TypographyColorToken };
  topValueSize: ElementSizeKey;
  bottomValueSize: ElementSizeKey;
}

const BudgetStatusCore = ({ label, topValueSize, bottomValueSize, ...figures }: BudgetStatusProps & BrandProps) => {
  const { t } = useTranslation();
  const { getBudgetStatusLabel, getBudgetStatusValue } = useGetBudgetStatus(figures);
  return (
    <>
      <WidgetTitle sx={{ mb: 's2' }}>{getBudgetStatusLabel()}</WidgetTitle>
      <CurrencyWithPrivacy privacyVariant="light" floatValue={getBudgetStatusValue()} size={topValueSize} />
      <Box styles={{ alignItems: 'center' }}>
        <Typography {...label}>{t('DMM.dashboard.generalView.activity.widgets.budgets.label')}</Typography>
        <CurrencyWithPrivacy privacyVariant="light" floatValue={figures.budgetAmount} size={bottomValueSize} />
      </Box>
    </>
  );
};

const BudgetStatusTvq = (props: BudgetStatusProps) => (
  <BudgetStatusCore
    {...props}
    label={{ appearance: 'microcopy-100-02', colorToken: 'secondary-light' }}
    topValueSize="xSmall"
    bottomValueSize="xxxSmall"
  />
);
const BudgetStatusQx = (props: BudgetStatusProps) => (
  <BudgetStatusCore
    {...props}
    label={{ appearance: 'microcopy-75-01', colorToken: 'secondary-02-light' }}
    topValueSize="xSmall"
    bottomValueSize="xxxSmall"
  />
);

/** What is left of a budget, and of how much. */
export const BudgetStatus = withMultiApp({ tvq: BudgetStatusTvq, qx: BudgetStatusQx });
