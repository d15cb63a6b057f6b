import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { CurrencyWithPrivacy } from '#components/amounts/CurrencyWithPrivacy.tsx';
import { WidgetTitle } from '#widgets/frame/WidgetTitle.tsx';
import { useGetBudgetStatus } from '../figures/useGetBudgetStatus.ts';

type BudgetStatusProps = Parameters<typeof useGetBudgetStatus>[0];

const VALUES = { topValueSize: 'xSmall', bottomValueSize: 'xxxSmall' } as const;

const useLook = createLook({
  tvq: { ...VALUES, label: { appearance: 'microcopy-100-02', colorToken: 'secondary-light' } },
  qx: { ...VALUES, label: { appearance: 'microcopy-75-01', colorToken: 'secondary-02-light' } },
} as const);

/** What is left of a budget, and of how much. */
export const BudgetStatus = (figures: BudgetStatusProps) => {
  const { label, topValueSize, bottomValueSize } = useLook();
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
