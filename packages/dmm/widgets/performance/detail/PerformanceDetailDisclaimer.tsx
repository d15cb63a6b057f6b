import { type AlertType, type TypographyAppearance, useCurrencyFormatter } from '@component-factory/base';
import { Alert, ComposableTypography, composableTypography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { AmountState } from '#constants/AmountState.ts';
import { getPerformance } from '#state/base/selectors.ts';
import { getPerformanceAmountState } from '#utilities/getPerformanceAmountState.ts';

const useLook = createLook<Record<'base' | 'bold', TypographyAppearance>>({
  tvq: { base: 'body-75-02', bold: 'body-75-04' },
  qx: { base: 'body-100-01', bold: 'microcopy-100-04' },
});

const TYPES: Readonly<Record<AmountState, AlertType>> = {
  [AmountState.ABOVE]: 'warning',
  [AmountState.SAME]: 'info',
  [AmountState.BELOW]: 'success',
};

/** Says how far the spending is from the average. */
export const PerformanceDetailDisclaimer = () => {
  const { t } = useTranslation();
  const look = useLook();
  const toCurrency = useCurrencyFormatter();
  const { differenceAmount } = useSelector(getPerformance).performance;
  const state = getPerformanceAmountState(differenceAmount);
  if (!state) return null;
  const text = t(`DMM.dashboard.generalView.activity.widgets.performance.detail.disclaimer.${state}`, {
    amount: toCurrency(Math.abs(differenceAmount)),
    currency: t('DMM.suffixValue'),
  });
  const tags = { b: { appearance: look.bold } };
  return (
    <Alert type={TYPES[state]} words={composableTypography({ text, tags }).accessibleText}>
      <ComposableTypography text={text} baseProps={{ appearance: look.base }} tags={tags} />
    </Alert>
  );
};
