import type { FontWeightKey, SxColor, TypographyAppearance } from '@component-factory/base';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useSelector } from 'react-redux';
import { CurrencyWithPrivacy } from '#components/amounts/CurrencyWithPrivacy.tsx';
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
  highlightFontWeight: FontWeightKey;
  highlightColor: SxColor;
}

const HighlightedAmountCore = ({ amount, searchText, excludedFromAnalysis, ...look }: HighlightedAmountProps & BrandProps) => {
  const isHidden = useSelector(selectDmmPrivacyMode);
  const parts = searchText && !isHidden ? findAmountMatches(amount, searchText) : undefined;
  if (parts) {
    return (
      <MarkedParts
        parts={parts}
        appearance={look.baseAppearance}
        colorToken={excludedFromAnalysis ? 'secondary-light' : 'primary-light'}
        match={{ fontWeight: look.highlightFontWeight, sx: { bg: look.highlightColor } }}
        decimal={{ appearance: look.decimalAppearance }}
      />
    );
  }
  return (
    <CurrencyWithPrivacy
      floatValue={amount}
      size="xxSmall"
      signed
      variant={excludedFromAnalysis ? 'neutral' : 'light'}
      privacyVariant="light"
    />
  );
};

const HighlightedAmountTvq = (props: HighlightedAmountProps) => (
  <HighlightedAmountCore
    {...props}
    baseAppearance="body-100-03"
    decimalAppearance="microcopy-100-03"
    highlightFontWeight="semiStrong"
    highlightColor="rgba(46, 54, 65, 0.3)"
  />
);
const HighlightedAmountQx = (props: HighlightedAmountProps) => (
  <HighlightedAmountCore
    {...props}
    baseAppearance="body-100-02"
    decimalAppearance="body-100-02"
    highlightFontWeight="strong"
    highlightColor="color_01.90"
  />
);

/** An amount, marked when it is what the customer searches for. */
export const HighlightedAmount = withMultiApp({ tvq: HighlightedAmountTvq, qx: HighlightedAmountQx });
