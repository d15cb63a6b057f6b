import { Box } from '@component-factory/base';
import { ComposableTypography, Typography, type TypographyProps, useActionLabels } from '@component-factory/components';
import { useSelector } from 'react-redux';
import { PrivacyAmountMask } from '#components/amounts/PrivacyAmountMask.tsx';
import { selectDmmPrivacyMode } from '#state/base/selectors.ts';

interface TextWithAmountProps extends Pick<TypographyProps, 'appearance' | 'colorToken'> {
  amount: string;
  toText: (amount: string) => string;
  /** The amount is masked while the customer wants privacy. */
  isPrivacyMode: boolean;
}

/**
 * Within a text, a picture stands on the line of the letters, and a phone doesn't heed `top`. Lower than they are, it leaves the line's
 * height to them.
 */
const Mask = () => (
  <Box styles={{ transform: [{ translateY: 8 }], height: 8, alignItems: 'center' }}>
    <PrivacyAmountMask variant="light" size="xxSmall" />
  </Box>
);

export const TextWithAmount = ({ amount, toText, isPrivacyMode, ...look }: TextWithAmountProps) => {
  const { hiddenAmount } = useActionLabels();
  const isPrivate = useSelector(selectDmmPrivacyMode);
  if (!isPrivate || !isPrivacyMode) return <Typography {...look}>{toText(amount)}</Typography>;
  return (
    <ComposableTypography
      text={toText('<Value></Value>')}
      baseProps={{ ...look, native: { accessibilityLabel: toText(hiddenAmount) } }}
      tags={{ Value: <Mask /> }}
    />
  );
};
