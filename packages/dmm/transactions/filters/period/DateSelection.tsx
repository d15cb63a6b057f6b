import { Calendar, NavDown } from '@component-factory/icons/aurelle';
import { Calendar as CalendarQx, ChevronDown } from '@component-factory/icons/solenne';
import { createLook, type DateRange, type DrawerHandle, useDatesText, useMonthShort } from '@vantor/core/screen-kit';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { PeriodDrawer } from '#components/period-drawer/PeriodDrawer.tsx';
import type { FiltersDraft } from '../draft.ts';
import { PeriodField, type PeriodFieldIcons } from './PeriodField.tsx';
import { toPeriodDates, toRange } from './toPeriodDates.ts';

interface DateSelectionProps {
  title: string;
  buttonLabel: string;
  /** The first and the last day that can be chosen. */
  rangeStartDate: Date;
  rangeEndDate: Date;
  dates: FiltersDraft['dates'];
  setDates: (dates: FiltersDraft['dates']) => void;
}

const useIcons = createLook<PeriodFieldIcons>({
  tvq: { calendarIcon: { source: Calendar.Outline, size: 'small' }, selectorIcon: { source: NavDown.Outline, size: 'xxSmall' } },
  qx: { calendarIcon: { source: CalendarQx.Outline, size: 'xSmall' }, selectorIcon: { source: ChevronDown.Fill, size: 'xxxSmall' } },
});

/** Says in words what is chosen so far. */
const useRangeText = () => {
  const { t } = useTranslation();
  const { toDateText } = useDatesText();
  const { toMonthShort } = useMonthShort();
  return ({ from, to }: DateRange = {}) => {
    if (from && to) return toDateText(from, to, true, ' - ');
    if (from) return `${from.getUTCDate()} ${toMonthShort(from)} ${from.getUTCFullYear()}`;
    return to ? '' : t('DMM.filter.period.subtitle');
  };
};

/** A period, chosen in a calendar that comes up from below. */
export const DateSelection = ({ dates, setDates, ...choice }: DateSelectionProps) => {
  const drawer = useRef<DrawerHandle>(null);
  const toSubtitle = useRangeText();
  return (
    <>
      <PeriodField dates={dates} {...useIcons()} onPress={() => drawer.current?.show()} />
      <PeriodDrawer
        {...choice}
        drawer={drawer}
        period={toRange(dates)}
        toSubtitle={toSubtitle}
        onConfirm={(period) => setDates(toPeriodDates(period))}
      />
    </>
  );
};
