import { Box } from '@component-factory/base';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { selectCyclesPeriod } from '#components/period-drawer/selectCyclesPeriod.ts';
import type { FiltersDraft } from '../draft.ts';
import { SectionTitle } from '../SectionTitle.tsx';
import { DateSelection } from './DateSelection.tsx';

interface PeriodFilterProps {
  dates: FiltersDraft['dates'];
  setDates: (dates: FiltersDraft['dates']) => void;
}

/** The days of the transactions, within the cycles; nothing without any cycle. */
export const PeriodFilter = ({ dates, setDates }: PeriodFilterProps) => {
  const { t } = useTranslation();
  const period = useSelector(selectCyclesPeriod);
  if (!period) return null;
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', gap: 's6' }}>
      <SectionTitle>{t('DMM.filter.period.title')}</SectionTitle>
      <DateSelection
        {...period}
        title={t('DMM.filter.period.inputField')}
        buttonLabel={t('DMM.filter.period.button')}
        dates={dates}
        setDates={setDates}
      />
    </Box>
  );
};
