import { toCalendarDay } from '@component-factory/base/dates';
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';

export const useDayOfWeekShort = () => {
  const { t } = useTranslation();
  return useMemo(() => {
    const toDayOfWeekShort = (date: string | Date): string =>
      t('shared.dateFriendlyNames.dayOfWeekShort', { returnObjects: true })[toCalendarDay(date).getUTCDay()] ?? '';
    return { toDayOfWeekShort };
  }, [t]);
};
