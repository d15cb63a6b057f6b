import { Box } from '@component-factory/base';
import { Typography, type TypographyProps, TypographyRow, useActionLabels } from '@component-factory/components';
import { useSelector } from 'react-redux';
import { PrivacyAmountMask } from '#components/amounts/PrivacyAmountMask.tsx';
import { selectDmmPrivacyMode } from '#state/base/selectors.ts';

interface TextWithAmountProps extends Pick<TypographyProps, 'appearance' | 'colorToken'> {
  amount: string;
  toText: (amount: string) => string;
  /** The amount is masked while the customer wants privacy. */
  isPrivacyMode: boolean;
}

/** The mask stands that much higher by itself. */
const LOWERED = { top: 3 };

export const TextWithAmount = ({ amount, toText, isPrivacyMode, ...look }: TextWithAmountProps) => {
  const { hiddenAmount } = useActionLabels();
  const isPrivate = useSelector(selectDmmPrivacyMode);
  if (!isPrivate || !isPrivacyMode) return <Typography {...look}>{toText(amount)}</Typography>;
  return (
    <TypographyRow
      text={toText('<Value></Value>')}
      look={look}
      accessibility={{ accessibilityLabel: toText(hiddenAmount), native: { accessible: true } }}
    >
      <Box styles={LOWERED}>
        <PrivacyAmountMask variant="light" size="xxSmall" />
      </Box>
    </TypographyRow>
  );
};
