import { Box, type TypographyAppearance, type TypographyColorToken } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';

interface Look {
  appearanceTitle: TypographyAppearance;
  appearanceSubtitle: TypographyAppearance;
  colorToken?: TypographyColorToken;
}

const CreateAccountTitleInfoCore = ({ appearanceTitle, appearanceSubtitle, colorToken }: Look) => {
  const { t } = useTranslation();
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ mt: 's6', mh: 's8', mb: 's7' }}>
      <Typography appearance={appearanceTitle} colorToken={colorToken} textAlign="center" sx={{ mb: 's6' }}>
        {t('DMM.createAccount.title')}
      </Typography>
      <Typography appearance={appearanceSubtitle} colorToken={colorToken} textAlign="center" sx={{ mb: 's4' }}>
        {t('DMM.createAccount.subtitle')}
      </Typography>
    </Box>
  );
};

const CreateAccountTitleInfoTvq = () => <CreateAccountTitleInfoCore appearanceTitle="subtitle-200-02" appearanceSubtitle="body-100-02" />;
const CreateAccountTitleInfoQx = () => (
  <CreateAccountTitleInfoCore appearanceTitle="headline-75-03" appearanceSubtitle="body-100-01" colorToken="secondary-light" />
);

export const CreateAccountTitleInfo = withMultiApp({ tvq: CreateAccountTitleInfoTvq, qx: CreateAccountTitleInfoQx });
