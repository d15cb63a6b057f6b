import type { ParseKeys } from 'i18next';
import { useTranslation } from 'react-i18next';

/** The text whose key ends in codes of the service's; nothing for codes that have none. */
export const useCodedText = () => {
  const { t, i18n } = useTranslation();
  return (asked: `chatbot.${string}`): string | undefined => {
    const key: string = asked;
    return i18n.exists(key) ? t(key as ParseKeys) : undefined;
  };
};
