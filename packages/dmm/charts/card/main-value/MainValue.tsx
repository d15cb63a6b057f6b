import { Box, type FontWeightKey } from '@component-factory/base';
import { Skeleton, TextBlock, Typography, type TypographyProps } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { CurrencyWithPrivacy } from '#components/amounts/CurrencyWithPrivacy.tsx';

interface MainValueProps {
  label: string;
  floatValue: number;
  loading: boolean;
  /** The amount is masked while the customer wants privacy. */
  isPrivacyMode: boolean;
}

interface Look {
  label: Pick<TypographyProps, 'appearance' | 'colorToken' | 'textCase'>;
  fontWeight: FontWeightKey;
}

const useLook = createLook<Look>({
  tvq: { label: { appearance: 'microcopy-100-06', colorToken: 'primary-light' }, fontWeight: 'strong' },
  qx: { label: { appearance: 'microcopy-75-07', textCase: 'upper' }, fontWeight: 'extraStrong' },
});

export const MainValueSkeleton = () => <Skeleton width={166} height={32} borderRadius={8} />;

/** A large amount under the words that say what it is. */
export const MainValue = ({ label, floatValue, loading, isPrivacyMode }: MainValueProps) => {
  const { t } = useTranslation();
  const look = useLook();
  const amount = { floatValue, signed: floatValue < 0, variant: 'light' } as const;
  return (
    <Box styles={{ flexDirection: 'column', alignItems: 'flex-start' }}>
      <Typography {...look.label} accessibilityRole="header">
        {label}
      </Typography>
      {loading && <MainValueSkeleton />}
      {!loading && isPrivacyMode && <CurrencyWithPrivacy {...amount} size="xLarge" privacyVariant="light" />}
      {!loading && !isPrivacyMode && (
        <TextBlock.Currency {...amount} size="large" currency={t('DMM.suffixValue')} fontWeight={look.fontWeight} />
      )}
    </Box>
  );
};
