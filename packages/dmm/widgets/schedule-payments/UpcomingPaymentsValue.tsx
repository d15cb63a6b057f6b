import { Box, type ElementSizeKey, useColorToken } from '@component-factory/base';
import { ComposedElement, type ComposedElementProps } from '@component-factory/components';
import { Exclamation } from '@component-factory/icons/aurelle';
import { Alert } from '@component-factory/icons/solenne';
import { ConvertPxToNumber, useDesignSystemTheme, withMultiApp } from '@vantor/core/screen-kit';
import { useSelector } from 'react-redux';
import { CurrencyWithPrivacy } from '#components/amounts/CurrencyWithPrivacy.tsx';
import { getHasAtLeastOneUpcomingPaymentError } from '#state/payments/selectors.ts';

interface UpcomingPaymentsValueProps {
  totalAmount: number;
}

type CoreProps = UpcomingPaymentsValueProps & { mark: ComposedElementProps };

const sizeOf = (amount: number): ElementSizeKey => {
  const { length } = amount.toFixed(2);
  if (length < 7) return 'small';
  return length === 7 ? 'xSmall' : 'xxSmall';
};

const UpcomingPaymentsValueCore = ({ totalAmount, mark }: CoreProps) => {
  const hasError = useSelector(getHasAtLeastOneUpcomingPaymentError);
  return (
    <Box sx={{ alignItems: 'center', mt: 's4' }}>
      <CurrencyWithPrivacy privacyVariant="light" floatValue={totalAmount} hideCents={totalAmount === 0} size={sizeOf(totalAmount)} />
      {hasError && <ComposedElement {...mark} />}
    </Box>
  );
};

const UpcomingPaymentsValueTvq = (props: UpcomingPaymentsValueProps) => {
  const { spacing } = useDesignSystemTheme();
  const borderColor = useColorToken()('color_01.400');
  const container = { marginLeft: ConvertPxToNumber(spacing.s4), marginTop: ConvertPxToNumber(spacing.s1), borderWidth: 1.5, borderColor };
  return (
    <UpcomingPaymentsValueCore
      {...props}
      mark={{ size: 'xxSmall', icon: { source: Exclamation.Fill }, fill: 'color_01.400', container: { styles: container } }}
    />
  );
};
const UpcomingPaymentsValueQx = (props: UpcomingPaymentsValueProps) => (
  <UpcomingPaymentsValueCore {...props} mark={{ size: 'xSmall', icon: { source: Alert.Outline }, fill: 'color_05.100' }} />
);

/** What all upcoming payments come to, with a mark when one of them is in trouble. */
export const UpcomingPaymentsValue = withMultiApp({ tvq: UpcomingPaymentsValueTvq, qx: UpcomingPaymentsValueQx });
