import type { FontWeightKey } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useSelector } from 'react-redux';
import { PrivacyAmountMask } from '#components/amounts/PrivacyAmountMask.tsx';
import { selectDmmPrivacyMode } from '#state/base/selectors.ts';

interface TextWithPrivacyProps {
  value: string;
  variant?: 'light' | 'dark';
  /** The surface that the mask stands on. */
  privacyVariant?: 'light' | 'dark';
  /** Leaves nothing in place of the text. */
  hideWhenPrivate?: boolean;
}

const TextWithPrivacyCore = ({
  value,
  variant,
  privacyVariant,
  hideWhenPrivate = false,
  fontWeight,
}: TextWithPrivacyProps & { fontWeight: FontWeightKey }) => {
  if (!useSelector(selectDmmPrivacyMode)) {
    return (
      <Typography variant={variant} fontWeight={fontWeight}>
        {value}
      </Typography>
    );
  }
  return hideWhenPrivate ? null : <PrivacyAmountMask variant={privacyVariant} />;
};

const useFontWeight = createLook({ tvq: 'base', qx: 'extraStrong' } as const);

/** A text that tells an amount, masked while the customer wants privacy. */
export const TextWithPrivacy = (props: TextWithPrivacyProps) => <TextWithPrivacyCore {...props} fontWeight={useFontWeight()} />;
