import { useTranslation } from 'react-i18next';

/** For animations with texts in them. */
export const useIsEnglish = (): boolean => useTranslation().t('nestra.language') === 'English';
