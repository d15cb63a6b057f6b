import type { FontWeightKey, SxColor, TypographyAppearance } from '@component-factory/base';
import { TextBlock } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { PrivacyAmountMask } from '#components/amounts/PrivacyAmountMask.tsx';
import { selectDmmPrivacyMode } from '#state/base/selectors.ts';
import { findAmountMatches } from '../highlights/findAmountMatches.ts';
import { MarkedParts } from '../highlights/MarkedText.tsx';

interface HighlightedAmountProps {
  amount: number;
  searchText?: string;
  excludedFromAnalysis: boolean;
}

interface BrandProps {
  baseAppearance: TypographyAppearance;
  decimalAppearance: TypographyAppearance;
  fontWeight: FontWeightKey;
  highlightColor: SxColor;
}

const HighlightedAmountCore = ({ amount, searchText, excludedFromAnalysis, ...look }: HighlightedAmountProps & BrandProps) => {
  const { t } = useTranslation();
  if (useSelector(selectDmmPrivacyMode)) return <PrivacyAmountMask variant="light" size="xxSmall" />;
  const currency = t('DMM.suffixValue');
  const parts = searchText ? findAmountMatches(amount, searchText) : undefined;
  if (parts) {
    return (
      <MarkedParts
        parts={parts}
        appearance={look.baseAppearance}
        colorToken={excludedFromAnalysis ? 'secondary-light' : 'primary-light'}
        match={{ colorToken: 'primary-light', fontWeight: look.fontWeight, sx: { bg: look.highlightColor } }}
        decimal={{ appearance: look.decimalAppearance }}
        native={{ accessibilityLabel: `${parts.map(({ text }) => text).join('')} ${currency}` }}
      />
    );
  }
  return (
    <TextBlock.Currency
      floatValue={amount}
      currency={currency}
      size="xxSmall"
      fontWeight={look.fontWeight}
      signed
      variant={excludedFromAnalysis ? 'neutral' : 'light'}
    />
  );
};

const HighlightedAmountTvq = (props: HighlightedAmountProps) => (
  <HighlightedAmountCore
    {...props}
    baseAppearance="body-100-03"
    decimalAppearance="microcopy-100-03"
    fontWeight="semiStrong"
    highlightColor="rgba(46, 54, 65, 0.3)"
  />
);
const HighlightedAmountQx = (props: HighlightedAmountProps) => (
  <HighlightedAmountCore
    {...props}
    baseAppearance="body-100-02"
    decimalAppearance="body-100-02"
    fontWeight="strong"
    highlightColor="color_01.90"
  />
);

/** An amount, marked when it is what the customer searches for. */
export const HighlightedAmount = withMultiApp({ tvq: HighlightedAmountTvq, qx: HighlightedAmountQx });
