import { Box, type ElementSizeKey, type SxRecord, type TypographyAppearance } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit/brand';
import { DebounceButton } from '@vantor/core/screen-kit/buttons';
import type { DateRange } from '@vantor/core/screen-kit/range-selection';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { FilterType, type HistoryFilterDate } from '../HistoryFilterDate.ts';
import { getLast30Days, toPeriod } from './dates.ts';
import { FilterTypeChoice } from './FilterTypeChoice.tsx';
import { HistoryDatePicker } from './HistoryDatePicker.tsx';

interface HistoryFilterProps {
  currentFilterDate: HistoryFilterDate;
  onSelect: (chosen: HistoryFilterDate) => void;
}

interface Look {
  appearance: TypographyAppearance;
  titleSpace: SxRecord;
  space: SxRecord;
  buttonSize: ElementSizeKey;
  fixedWidth?: boolean;
}

const useLook = createLook<Look>({
  tvq: { appearance: 'subtitle-100-04', titleSpace: { m: 's7' }, space: { pb: 's13' }, buttonSize: 'xLarge', fixedWidth: true },
  qx: { appearance: 'subtitle-200-01', titleSpace: { mh: 's6', mv: 's7' }, space: {}, buttonSize: 'medium' },
});

/** Fills a page, and is as high as its content in a drawer, where "flex: 1" would leave it no height on phones. */
const PAGE = { flexGrow: 1, flexShrink: 1, flexDirection: 'column', justifyContent: 'space-between' } as const;

/** Chooses the days whose conversations are shown. */
export const HistoryFilter = ({ currentFilterDate, onSelect }: HistoryFilterProps) => {
  const { t } = useTranslation();
  const { appearance, titleSpace, space, buttonSize, fixedWidth } = useLook();
  const [filterType, setFilterType] = useState(currentFilterDate.filterType);
  const [range, setRange] = useState<DateRange>(() => ({
    from: new Date(currentFilterDate.startDate),
    to: new Date(currentFilterDate.endDate),
  }));
  const isPeriod = filterType === FilterType.Period;
  const showResult = () => onSelect(isPeriod ? toPeriod(range) : getLast30Days());
  return (
    <Box sx={space} styles={PAGE}>
      <Box styles={{ flexDirection: 'column' }}>
        <Typography appearance={appearance} sx={titleSpace}>
          {t('chatbot.homePage.menu.history.filterScreen.when')}
        </Typography>
        <FilterTypeChoice filterType={filterType} onSelectedFilterType={setFilterType} />
        {isPeriod && <HistoryDatePicker range={range} onChangeRange={setRange} onPressShowResult={showResult} />}
      </Box>
      <Box sx={{ mt: 's7' }} styles={{ justifyContent: 'center' }}>
        <DebounceButton appearance="primary" size={buttonSize} fixedWidth={fixedWidth} onPress={showResult}>
          {t('chatbot.homePage.menu.history.filterScreen.showResults')}
        </DebounceButton>
      </Box>
    </Box>
  );
};
