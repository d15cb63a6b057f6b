import { Box } from '@component-factory/base';
import { DesignSystemDate } from '@component-factory/base/dates';
import { ChipsCarousel } from '@vantor/core/screen-kit';
import { getUTCDate, isSameDate } from '@vantor/core/utilities';
import { useTranslation } from 'react-i18next';

interface ChipsDatesProps {
  date?: Date;
  onChangeChip: (date: Date) => void;
}

const CHIPS = [
  { label: '3months', months: 3 },
  { label: '6months', months: 6 },
  { label: '1year', months: 12 },
  { label: '2years', months: 24 },
  { label: '5years', months: 60 },
] as const;

const dayIn = (months: number): Date => getUTCDate(DesignSystemDate().add(months, 'month').toDate());

/** The usual dates of a goal. */
export const ChipsDates = ({ date, onChangeChip }: ChipsDatesProps) => {
  const { t } = useTranslation();
  return (
    <Box>
      <ChipsCarousel
        testIdAll="nestra-goal-date-chip"
        items={CHIPS.map(({ label }) => t(`nestra.newGoal.chips.${label}`))}
        indexSelected={date && CHIPS.findIndex(({ months }) => isSameDate(dayIn(months), date))}
        onPressChip={(index) => onChangeChip(dayIn(CHIPS[index]!.months))}
      />
    </Box>
  );
};
