import { Box, type SxRecord, type TextCase, type TypographyAppearance } from '@component-factory/base';
import { DividerLine, Link, SearchInput, Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit/brand';
import { pretifyDate } from '@vantor/core/utilities';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { FilterType, type HistoryFilterDate } from './HistoryFilterDate.ts';
import { HistoryList } from './HistoryList.tsx';
import { HistoryLoader } from './HistoryLoader.tsx';
import { HistoryMatchNavigator } from './search/HistoryMatchNavigator.tsx';
import { useHistorySearch } from './search/useHistorySearch.ts';
import { useHistoryEntries } from './useHistoryEntries.ts';

interface HistoryContentProps {
  filterDate: HistoryFilterDate;
  onPressChangeFilter: () => void;
}

interface Look {
  label: TypographyAppearance;
  value: TypographyAppearance;
  textCase?: TextCase;
  filterLine: { flexDirection: 'row' | 'column'; justifyContent?: 'space-between'; alignItems?: 'center' };
  filterSpace: SxRecord;
  hasDivider: boolean;
}

const useLook = createLook<Look>({
  tvq: {
    label: 'microcopy-100-02',
    value: 'microcopy-100-03',
    filterLine: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
    filterSpace: { ph: 's7', pv: 's5' },
    hasDivider: true,
  },
  qx: {
    label: 'body-100-01',
    value: 'body-100-02',
    textCase: 'capitalize',
    filterLine: { flexDirection: 'column' },
    filterSpace: { ph: 's7', pv: 's5', gap: 's2' },
    hasDivider: false,
  },
});

const SEARCH_ROW = { height: 40, alignItems: 'center' } as const;
const DEBOUNCE = 300;

/** What the customer and the assistant said before, with a search. */
export const HistoryContent = ({ filterDate, onPressChangeFilter }: HistoryContentProps) => {
  const { t } = useTranslation();
  const look = useLook();
  const { entries, isLoading } = useHistoryEntries(filterDate);
  const { isSearching, search, matchesById, currentMatch, goTo, ...matches } = useHistorySearch(entries);
  const { filterType, startDate, endDate } = filterDate;
  const period =
    filterType === FilterType.Last30Days
      ? t('chatbot.homePage.menu.history.last30Days')
      : `${pretifyDate(startDate)} a ${pretifyDate(endDate)}`;

  return (
    <Box styles={{ flex: 1, flexDirection: 'column' }}>
      <Box sx={{ mh: 's7' }} styles={SEARCH_ROW}>
        <SearchInput placeholder={t('chatbot.homePage.menu.history.placeholder')} debounceTime={DEBOUNCE} onChangeValue={search} />
        {isSearching && (
          <HistoryMatchNavigator
            {...matches}
            onPressNavUp={() => goTo(matches.currentIndex + 1)}
            onPressNavDown={() => goTo(matches.currentIndex - 1)}
          />
        )}
      </Box>
      <Box sx={look.filterSpace} styles={look.filterLine}>
        <Typography appearance={look.label}>
          {t('chatbot.homePage.menu.history.filter')}
          <Typography appearance={look.value} textCase={look.textCase}>
            {period}
          </Typography>
        </Typography>
        <Link size="small" middleContent={t('chatbot.homePage.menu.history.changeFilter')} onPress={onPressChangeFilter} />
      </Box>
      {look.hasDivider && <DividerLine />}
      <View style={{ flex: 1 }}>
        {isLoading && <HistoryLoader />}
        {entries.length > 0 && <HistoryList entries={entries} matchesById={matchesById} currentMatch={currentMatch} />}
        {entries.length === 0 && !isLoading && (
          <Box sx={{ p: 's7' }} styles={{ justifyContent: 'center' }}>
            <Typography colorsLevel="neutralPrimary" textAlign="center">
              {t('chatbot.homePage.menu.history.emptyList')}
            </Typography>
          </Box>
        )}
      </View>
    </Box>
  );
};
