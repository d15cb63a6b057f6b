import { type TypographyAppearance, useCurrencyFormatter } from '@component-factory/base';
import { leaveHeight, TextBlock, Typography, type TypographyProps } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';

interface AmountProps {
  amount: number;
  /** The first brand writes cents and currency smaller. Within a sentence, an amount is a text as well. */
  tvq: Pick<ComponentProps<typeof TextBlock.Currency>, 'size' | 'fontWeight' | 'variant' | 'signed'> & { isText?: boolean };
  /** The second brand writes an amount like other words, at most its currency smaller. */
  qx: TypographyProps & { currency?: TypographyAppearance };
}

const AmountTvq = ({ amount, tvq: { isText, ...look } }: AmountProps) => {
  const { t } = useTranslation();
  const currency = t('DMM.suffixValue');
  if (isText) return <TextBlock content={{ type: 'values', size: look.size, floatValue: amount, suffix: currency }} />;
  return <TextBlock.Currency {...look} floatValue={amount} currency={currency} />;
};

const AmountQx = ({ amount, qx: { currency: appearance, ...look } }: AmountProps) => {
  const { t } = useTranslation();
  const toCurrency = useCurrencyFormatter();
  const currency = t('DMM.suffixValue');
  if (!appearance) return <Typography {...look}>{`${toCurrency(amount)} ${currency}`}</Typography>;
  return (
    <Typography {...look}>
      {toCurrency(amount)} <Typography {...leaveHeight({ appearance })}>{currency}</Typography>
    </Typography>
  );
};

/** An amount that privacy doesn't hide, in each brand's own look. */
export const Amount = withMultiApp({ tvq: AmountTvq, qx: AmountQx });
