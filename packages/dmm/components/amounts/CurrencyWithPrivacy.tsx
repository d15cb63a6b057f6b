import type { CurrencyTextBlockVariant } from '@component-factory/base';
import { TextBlock } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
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

const useFontWeights = createLook({
  tvq: { usual: 'semiStrong', receivedSpent: 'base' },
  qx: { usual: 'strong', receivedSpent: 'extraStrong' },
} as const);

/** An amount, masked while the customer wants privacy. */
export const CurrencyWithPrivacy = ({
  privacyVariant,
  variant = privacyVariant,
  isReceivedSpent = false,
  ...props
}: CurrencyWithPrivacyProps) => {
  const fontWeights = useFontWeights();
  const { t } = useTranslation();
  if (useSelector(selectDmmPrivacyMode)) return <PrivacyAmountMask variant={privacyVariant} size={props.size} />;
  return (
    <TextBlock.Currency
      fontWeight={fontWeights[isReceivedSpent ? 'receivedSpent' : 'usual']}
      {...props}
      variant={variant}
      currency={t('DMM.suffixValue')}
    />
  );
};
