import { toCalendarDay } from '@component-factory/base/dates';
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';

/** The three letters of a month: a date's, or one of number 1 to 12. */
export const useMonthShort = () => {
  const { t } = useTranslation();
  return useMemo(() => {
    const toMonthShortFromMonth = (month: number): string =>
      t('shared.dateFriendlyNames.monthShort', { returnObjects: true })[month - 1] ?? '';
    const toMonthShort = (date: string | Date): string => toMonthShortFromMonth(toCalendarDay(date).getUTCMonth() + 1);
    return { toMonthShort, toMonthShortFromMonth };
  }, [t]);
};
