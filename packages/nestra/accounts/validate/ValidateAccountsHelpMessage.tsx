import { Box } from '@component-factory/base';
import { DividerLine, Typography } from '@component-factory/components';
import { useTranslation } from 'react-i18next';

/** Why one more account has to be linked. */
export const ValidateAccountsHelpMessage = () => {
  const { t } = useTranslation();
  return (
    <Box styles={{ flexDirection: 'column', alignItems: 'center', marginTop: 42, marginBottom: 42 }}>
      <DividerLine size="135px" margin={8} />
      <Box styles={{ flexDirection: 'column', paddingHorizontal: 40 }} sx={{ pv: 's7' }}>
        <Typography appearance="body-100-04" textAlign="center">
          {t('nestra.onboarding.accounts.validate.helpMessage.title')}
        </Typography>
        <Typography appearance="body-100-02" textAlign="center" sx={{ mt: 's6' }}>
          {t('nestra.onboarding.accounts.validate.helpMessage.text')}
        </Typography>
      </Box>
      <DividerLine size="135px" margin={8} />
    </Box>
  );
};
