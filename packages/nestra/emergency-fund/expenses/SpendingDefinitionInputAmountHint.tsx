import {
  Box,
  type TypographyAppearance,
  type TypographyColorLevel,
  type TypographyColorToken,
  useCurrencyFormatter,
} from '@component-factory/base';
import { ComposableTypography, Link, Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { NestraFirebaseActionEventsCreators } from '#analytics/index.ts';
import { keepTogether } from '#texts/keepTogether.ts';

export interface SpendingAmounts {
  /** What the service proposes; 0 for nothing. */
  averageMonthlyExpensesValue: number;
  monthlyExpenses: number;
  onChangeValue: (amount: number) => void;
}

interface Look {
  plain: TypographyAppearance;
  bold: TypographyAppearance;
  textAlign: 'left' | 'center';
  colorToken?: TypographyColorToken;
  estimate?: { colorsLevel: TypographyColorLevel };
}

/** A lower average isn't worth a proposal. */
const MIN_PROPOSAL = 100;

const useLook = createLook<Look>({
  tvq: { plain: 'microcopy-100-02', bold: 'microcopy-100-04', textAlign: 'center', estimate: { colorsLevel: 'neutralPrimary' } },
  qx: { plain: 'microcopy-75-01', bold: 'microcopy-75-01', textAlign: 'left', colorToken: 'secondary-light' },
});

/** Proposes the customer's average, or tells that it is what the field holds. */
export const SpendingDefinitionInputAmountHint = ({
  averageMonthlyExpensesValue: average,
  monthlyExpenses,
  onChangeValue,
}: SpendingAmounts) => {
  const { t } = useTranslation();
  const format = useCurrencyFormatter();
  const { plain, bold, textAlign, colorToken, estimate } = useLook();
  if (average < MIN_PROPOSAL) {
    return (
      <Typography appearance={plain} colorToken={colorToken} textAlign="center">
        {t('nestra.emergencyFund.spendingDefinition.inputLabelDefault')}
      </Typography>
    );
  }
  if (monthlyExpenses === average) {
    return (
      <ComposableTypography
        text={t('nestra.emergencyFund.spendingDefinition.estimatedValue')}
        textAlign={textAlign}
        baseProps={{ appearance: plain, colorToken, ...estimate }}
        tags={{ b: { appearance: bold, colorToken, ...estimate } }}
      />
    );
  }
  const takeOver = () => {
    NestraFirebaseActionEventsCreators.setSpending.useValue();
    onChangeValue(average);
  };
  const words = t('nestra.emergencyFund.spendingDefinition.inputLabelWithDMM');
  const amount = t('nestra.emergencyFund.spendingDefinition.labelCurrency', { amount: format(average, true) });
  return (
    <Box styles={{ flexWrap: 'wrap', alignItems: 'baseline', justifyContent: textAlign === 'center' ? 'center' : 'flex-start' }}>
      <Typography wrap appearance={plain} colorToken={colorToken} native={{ accessibilityLabel: `${words} ${amount}` }}>
        {`${words} `}
      </Typography>
      <Typography appearance={bold} colorToken={colorToken} native={{ accessible: false, importantForAccessibility: 'no' }}>
        {`${keepTogether(amount)} `}
      </Typography>
      <Link size="small" middleContent={t('nestra.emergencyFund.spendingDefinition.inputLabelLink')} onPress={takeOver} />
    </Box>
  );
};
