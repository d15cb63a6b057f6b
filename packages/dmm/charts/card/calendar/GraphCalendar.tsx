import { Box, type ElementSizeKey } from '@component-factory/base';
import { Chip } from '@component-factory/components';
import { Calendar } from '@component-factory/icons/aurelle';
import { createLook, type DateRange, type DrawerHandle, useDatesText } from '@vantor/core/screen-kit';
import { DateFormats, formatDate, getUTCDate } from '@vantor/core/utilities';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { PeriodDrawer } from '#components/period-drawer/PeriodDrawer.tsx';
import type { GraphDateSelection } from '../../types.ts';
import { PeriodHeader } from './PeriodHeader.tsx';
import { useDateRangeFromCycles } from './useDateRangeFromCycles.ts';

interface GraphCalendarProps {
  dateSelection?: GraphDateSelection;
  /** Told the first and the last day, as ISO texts. */
  onPressConfirm: (startDate: string, endDate: string) => void;
  onPressClear: () => void;
}

const useChipSize = createLook<ElementSizeKey>({ tvq: 'medium', qx: 'small' });

const useDateSelectionString = ({ startDate, endDate }: GraphDateSelection = { startDate: '', endDate: '' }): string => {
  const { toDateText } = useDatesText();
  if (!startDate || !endDate) return '';
  if (getUTCDate(startDate).getUTCFullYear() === getUTCDate(endDate).getUTCFullYear()) return toDateText(startDate, endDate, false, ' - ');
  return `${formatDate(DateFormats.DD_MM_AA, startDate)} - ${formatDate(DateFormats.DD_MM_AA, endDate)}`;
};

/** Lets the customer choose a period of past days for the charts. */
export const GraphCalendar = ({ dateSelection, onPressConfirm, onPressClear }: GraphCalendarProps) => {
  const { t } = useTranslation();
  const { toDateText } = useDatesText();
  const drawer = useRef<DrawerHandle>(null);
  const dateText = useDateSelectionString(dateSelection);
  const chipSize = useChipSize();
  const title = t('DMM.shared.graph.calendar.title');
  const open = () => drawer.current?.show();
  const confirm = ({ from, to }: DateRange) => {
    if (from && to) onPressConfirm(from.toISOString(), to.toISOString());
  };
  return (
    <Box styles={{ flexShrink: 1, flexGrow: dateSelection ? 1 : 0, justifyContent: 'center' }}>
      {dateSelection ? (
        <PeriodHeader dateText={dateText} onOpen={open} onClear={onPressClear} />
      ) : (
        <Chip
          mode="rounded"
          size={chipSize}
          icon={{ source: Calendar.Outline }}
          accessibility={{ accessibilityLabel: title }}
          onPress={open}
        />
      )}
      <PeriodDrawer
        {...useDateRangeFromCycles()}
        drawer={drawer}
        title={title}
        buttonLabel={t('DMM.shared.graph.calendar.button')}
        period={dateSelection && { from: new Date(dateSelection.startDate), to: new Date(dateSelection.endDate) }}
        toSubtitle={({ from, to } = {}) => (from && to ? toDateText(from, to, true, ' - ') : '')}
        needsBothDays
        rows={7}
        onConfirm={confirm}
      />
    </Box>
  );
};
