import { upperFirst } from 'es-toolkit';
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';

/** The full names of months, numbered 1 to 12. Within a sentence Portuguese writes them small. */
export const useMonthLong = () => {
  const { t } = useTranslation();
  return useMemo(() => {
    const toMonthLong = (month: number, isWithinSentence = false): string => {
      const name = t('shared.dateFriendlyNames.monthLong', { returnObjects: true })[month - 1] ?? '';
      return isWithinSentence ? name : upperFirst(name);
    };
    return { toMonthLong };
  }, [t]);
};
