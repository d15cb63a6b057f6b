import type { CurrencyTextBlockVariant, FontWeightKey } from '@component-factory/base';
import { TextBlock } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { selectDmmPrivacyMode } from '#state/base/selectors.ts';
import { PrivacyAmountMask } from './PrivacyAmountMask.tsx';

export type CurrencyWithPrivacyProps = Omit<ComponentProps<typeof TextBlock.Currency>, 'currency'> & {
  /** The surface that the amount's mask stands on. */
  privacyVariant?: CurrencyTextBlockVariant;
  /** One of the dashboard's two large figures. */
  isReceivedSpent?: boolean;
};

type CoreProps = Omit<CurrencyWithPrivacyProps, 'isReceivedSpent'> & { fontWeight: FontWeightKey };

const CurrencyWithPrivacyCore = ({ privacyVariant, variant = privacyVariant, ...props }: CoreProps) => {
  const { t } = useTranslation();
  if (useSelector(selectDmmPrivacyMode)) return <PrivacyAmountMask variant={privacyVariant} size={props.size} />;
  return <TextBlock.Currency {...props} variant={variant} currency={t('DMM.suffixValue')} />;
};

const CurrencyWithPrivacyTvq = ({ isReceivedSpent, ...props }: CurrencyWithPrivacyProps) => (
  <CurrencyWithPrivacyCore fontWeight={isReceivedSpent ? 'base' : 'semiStrong'} {...props} />
);
const CurrencyWithPrivacyQx = ({ isReceivedSpent, ...props }: CurrencyWithPrivacyProps) => (
  <CurrencyWithPrivacyCore fontWeight={isReceivedSpent ? 'extraStrong' : 'strong'} {...props} />
);

/** An amount, masked while the customer wants privacy. */
export const CurrencyWithPrivacy = withMultiApp({ tvq: CurrencyWithPrivacyTvq, qx: CurrencyWithPrivacyQx });
