import { type AnimationSource, Box, type TypographyAppearance } from '@component-factory/base';
import { Button, ComposableTypography, Lottie } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { Animations } from '#components/animations/Animations.ts';
import { IconsKeys } from '#components/icons/IconsKeys.ts';
import { useGetMappingIcons } from '#components/icons/useGetMappingIcons.ts';

interface OpenBankingCardProps {
  onPress: () => void;
}

interface Look {
  appearance: TypographyAppearance;
  boldAppearance: TypographyAppearance;
  animationData: AnimationSource;
}

const OpenBankingCardCore = ({ onPress, appearance, boldAppearance, animationData }: OpenBankingCardProps & Look) => {
  const { t } = useTranslation();
  const icons = useGetMappingIcons();
  return (
    <Box styles={{ flexDirection: 'column', alignItems: 'center' }} sx={{ p: 's7' }}>
      <Lottie animationData={animationData} loop width={176} height={56} native={{ resizeMode: 'cover' }} />
      <Box styles={{ flexDirection: 'column', marginTop: 28 }} sx={{ mb: 's7' }}>
        <ComposableTypography
          text={t('DMM.settingsAccounts.openBankingCard.description')}
          textAlign="center"
          baseProps={{ appearance, colorToken: 'primary-light' }}
          tags={{ b: { appearance: boldAppearance } }}
        />
      </Box>
      <Button appearance="primary" variant="light" size="small" leftIcon={{ source: icons[IconsKeys.PlusO] }} onPress={onPress}>
        {t('DMM.settingsAccounts.openBankingCard.button')}
      </Button>
    </Box>
  );
};

const OpenBankingCardTvq = (props: OpenBankingCardProps) => (
  <OpenBankingCardCore {...props} appearance="body-75-01" boldAppearance="body-75-04" animationData={Animations.getLogoBanksWhiteBGTvq()} />
);
const OpenBankingCardQx = (props: OpenBankingCardProps) => (
  <OpenBankingCardCore
    {...props}
    appearance="body-100-06"
    boldAppearance="body-100-06"
    animationData={Animations.getLogoBanksWhiteBgQx()}
  />
);

/** Invites the customer to add accounts at other banks. */
export const OpenBankingCard = withMultiApp({ tvq: OpenBankingCardTvq, qx: OpenBankingCardQx });
