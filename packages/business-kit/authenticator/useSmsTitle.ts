import { useTranslation } from 'react-i18next';

/** Says where the code went, as soon as that is known. */
export const useSmsTitle = (phoneNumber = ''): string => {
  const { t } = useTranslation();
  return phoneNumber ? t('authenticatorBlock.sms.title', { labelToDisplay: phoneNumber }) : t('authenticatorBlock.sms.code');
};
