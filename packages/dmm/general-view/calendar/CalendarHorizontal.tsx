import { Box, DesignSystemDate, type TypographyAppearance } from '@component-factory/base';
import { Calendar, CalendarV3 } from '@component-factory/components';
import { createLook, formatDateToDayMonthYear, parseToDate, useMonthLong } from '@vantor/core/screen-kit';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { adjustMonth } from './adjustMonth.ts';

export type CalendarHorizontalProps = {
  /** They carry a mark. */
  daysWithNotes: readonly Date[];
  selection?: Date;
  /** Without a day when the chosen one is pressed again. */
  onDateChange: (date?: Date) => void;
  cycleStart: Date;
  cycleEnd: Date;
  nextCycleStart: Date;
  nextCycleEnd: Date;
  /** The month that the first cycle stands for, 1 to 12. */
  currentMonth: number;
  /** Told which of the three periods is shown now, from 0. */
  onMonthChange: (index: number) => void;
};

const { CalendarHeader } = CalendarV3.components;

/** The month that follows a cycle. */
const monthAfter = (end: Date) => {
  const start = DesignSystemDate(formatDateToDayMonthYear(end)).add(1, 'day');
  return { from: parseToDate(start.f()), to: parseToDate(start.add(1, 'month').subtract(1, 'day').f()) };
};

const CalendarHorizontalCore = ({
  cycleStart,
  cycleEnd,
  nextCycleStart,
  nextCycleEnd,
  currentMonth,
  onMonthChange,
  titleNavAppearance,
  ...days
}: CalendarHorizontalProps & { titleNavAppearance?: TypographyAppearance }) => {
  const { t } = useTranslation();
  const { toMonthLong } = useMonthLong();
  const [index, setIndex] = useState(0);
  const periods = [{ from: cycleStart, to: cycleEnd }, { from: nextCycleStart, to: nextCycleEnd }, monthAfter(nextCycleEnd)];
  const period = periods[index];
  const show = (next: number) => {
    setIndex(next);
    onMonthChange(next);
  };
  return (
    <Box styles={{ flexDirection: 'column' }}>
      <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's6' }}>
        <CalendarHeader
          prev={{ size: 'xSmall', isDisabled: index === 0, onPress: () => show(index - 1) }}
          next={{ size: 'xSmall', isDisabled: index === periods.length - 1, onPress: () => show(index + 1) }}
          composableTypography={{
            text: t('DMM.generalViewDetail.calendar.title', { month: toMonthLong(adjustMonth(currentMonth + index), true) }),
            baseProps: { appearance: titleNavAppearance, colorToken: 'primary-light' },
          }}
        />
      </Box>
      {period && <Calendar.TimePeriod {...days} {...period} />}
    </Box>
  );
};

const useTitleNavAppearance = createLook({ tvq: undefined, qx: 'body-100-02' } as const);

/** A cycle, the next one and the month after it, one at a time. */
export const CalendarHorizontal = (props: CalendarHorizontalProps) => (
  <CalendarHorizontalCore {...props} titleNavAppearance={useTitleNavAppearance()} />
);
