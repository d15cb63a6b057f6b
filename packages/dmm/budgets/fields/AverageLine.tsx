import type { ComposableTypographyProps } from '@component-factory/components';
import { ComposableTypography, TextBlock, Typography } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import type { ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import { useBudgetAmountText } from '../figures/useBudgetAmountText.ts';

interface AverageLineProps {
  average: number;
}

interface BrandProps {
  baseProps: NonNullable<ComposableTypographyProps['baseProps']>;
  amountComponent: ReactElement;
  /** What stands for that element when the line is read aloud. */
  spokenAmount: string;
}

const AverageLineCore = ({ baseProps, amountComponent, spokenAmount }: BrandProps) => {
  const { t } = useTranslation();
  const text = t('DMM.budgets.createOverallBudget.input.average');
  return (
    <ComposableTypography
      text={text}
      textAlign="center"
      baseProps={{ ...baseProps, native: { accessibilityLabel: text.replace('<Value/>', spokenAmount) } }}
      tags={{ Value: amountComponent }}
    />
  );
};

const AverageLineTvq = ({ average }: AverageLineProps) => (
  <AverageLineCore
    baseProps={{ appearance: 'microcopy-100-02' }}
    amountComponent={<TextBlock content={{ type: 'values', size: 'xxSmall', floatValue: average, removeSuffixSpacing: true }} />}
    spokenAmount={useBudgetAmountText()(average)}
  />
);

const LOOK_QX = { appearance: 'microcopy-100-01', colorToken: 'secondary-light' } as const;
const AverageLineQx = ({ average }: AverageLineProps) => {
  const { t } = useTranslation();
  const amount = `${useBudgetAmountText()(average)} ${t('DMM.suffixValue')}`;
  return <AverageLineCore baseProps={LOOK_QX} amountComponent={<Typography {...LOOK_QX}>{amount}</Typography>} spokenAmount={amount} />;
};

/** What the customer spends in a cycle, as a hint for a budget. */
export const AverageLine = withMultiApp({ tvq: AverageLineTvq, qx: AverageLineQx });
