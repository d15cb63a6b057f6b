import { pxToNumber } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { useFocusEffect } from '@react-navigation/native';
import { createUseStylesheet } from '@vantor/core/screen-kit';
import { useCallback, useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import Animated, { type ScrollHandlerProcessed } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { useGetMappingTypography } from '#components/amounts/useGetMappingTypography.ts';
import { INCOME_ID } from '#constants/categoryIds.ts';
import { PREVIEW_TRANSACTIONS_NUMBER } from '#constants/limits.ts';
import { CategoryGroup } from '#enums/CategoryGroup.ts';
import { TransactionsSearchIds } from '#enums/TransactionsSearchIds.ts';
import { getAccountsFilteredSelected } from '#state/accounts/selectors.ts';
import { selectSelectedCycleId } from '#state/base/selectors.ts';
import { TransactionsListData } from '#transactions/list/TransactionsListData.tsx';
import { useFilterCategoryIds } from '#widgets/saved-invested/useFilterCategoryIds.ts';
import { GeneralViewDetailCalendar } from '../calendar/GeneralViewDetailCalendar.tsx';
import { NO_DAY, useGeneralViewDetailsContext } from '../GeneralViewDetailsContext.tsx';
import { GeneralViewTitle } from '../GeneralViewTitle.tsx';
import { useDaysWithIncome } from './useDaysWithIncome.ts';

interface GeneralViewDetailReceivedContentProps {
  /** Its name, as it stands within a sentence. */
  cycleMonth: string;
  /** ISO texts. */
  selectedCycleStartDate: string;
  selectedCycleEndDate: string;
  receivedAmount: number;
  onScroll: ScrollHandlerProcessed;
}

/** What the list below the calendar looks for: the incoming transactions of the chosen day, else of the whole cycle. */
const useIncomeFilters = (categoryIds: string[]) => {
  const { daySelected } = useGeneralViewDetailsContext();
  const accountIds = useSelector(getAccountsFilteredSelected);
  const day = daySelected === NO_DAY ? undefined : daySelected;
  return { categoryIds, dates: { startDate: day, endDate: day }, accountIds: accountIds.length > 0 ? accountIds : undefined };
};

/** What came in: how much, on which days, and the latest of it. */
export const GeneralViewDetailReceivedContent = (props: GeneralViewDetailReceivedContentProps) => {
  const { cycleMonth, selectedCycleStartDate: startDate, selectedCycleEndDate: endDate, receivedAmount, onScroll } = props;
  const { t } = useTranslation();
  const styles = useStylesheet();
  const typography = useGetMappingTypography();
  const { setTitle, setIsOpenHeaderSettings } = useGeneralViewDetailsContext();
  const cycleId = useSelector(selectSelectedCycleId);
  const { filterCategoryIds } = useFilterCategoryIds(INCOME_ID, CategoryGroup.Income);
  const highlightedDays = useDaysWithIncome({ cycleId, startDate, endDate }, filterCategoryIds);
  const filters = useIncomeFilters(filterCategoryIds);

  const title = t('DMM.generalViewDetail.title.received');
  useEffect(() => {
    setTitle(title);
    setIsOpenHeaderSettings(false); // the calendar has just offered them
  }, [title, setTitle, setIsOpenHeaderSettings]);
  useFocusEffect(useCallback(() => DmmFirebaseScreenEventsCreators.calendarIncome(), []));

  return (
    <Animated.ScrollView style={styles.page} contentContainerStyle={styles.content} scrollEventThrottle={16} onScroll={onScroll}>
      <View style={styles.title}>
        <GeneralViewTitle
          title={t('DMM.generalViewDetail.received')}
          description={t('DMM.generalViewDetail.inCycleMonth')}
          amount={receivedAmount}
          cycleMonth={cycleMonth}
        />
      </View>
      <GeneralViewDetailCalendar highlightedDays={highlightedDays} cycleStart={startDate} cycleEnd={endDate} />
      <Typography appearance={typography['subtitle-100-04']} colorToken="primary-light" sx={{ ph: 's7', mt: 's8' }}>
        {t('DMM.generalViewDetail.listHeader.Received')}
      </Typography>
      <TransactionsListData
        key={receivedAmount}
        dataProps={{
          searchId: TransactionsSearchIds.Received,
          cycleType: 'selected',
          filters: { ...filters, limit: PREVIEW_TRANSACTIONS_NUMBER },
        }}
        listProps={{
          preview: true,
          disableScroll: true,
          initialFiltersForFullPage: filters,
          externalEmptyState: t('DMM.transactions.emptyState.noTransactions'),
        }}
      />
    </Animated.ScrollView>
  );
};

const useStylesheet = createUseStylesheet(({ spacing }) =>
  StyleSheet.create({
    page: { width: '100%' },
    content: { paddingBottom: pxToNumber(spacing.s8) },
    title: { paddingHorizontal: pxToNumber(spacing.s8), paddingTop: pxToNumber(spacing.s6), paddingBottom: pxToNumber(spacing.s8) },
  }),
);
