import { Box } from '@component-factory/base';
import { Loader } from '@component-factory/components';
import { useFocusEffect } from '@react-navigation/native';
import { ContainerWhiteGrow, useMonthLong } from '@vantor/core/screen-kit';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { HeaderBase } from '#components/header/HeaderBase.tsx';
import { TitleInfo } from '#components/title-info/TitleInfo.tsx';
import { RequestState } from '#constants/RequestState.ts';
import { getCurrentCycleId, getPerformance } from '#state/base/selectors.ts';
import { getContextCycles } from '#state/cycles/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { PerformanceDetailDisclaimer } from './PerformanceDetailDisclaimer.tsx';
import { PerformanceDetailGraphInfo } from './PerformanceDetailGraphInfo.tsx';
import { HORIZONTAL_PADDING, WidgetPerformanceGraph } from './WidgetPerformanceGraph.tsx';

const selectCurrentMonth = (state: DmmRootState) => getContextCycles(state).data[getCurrentCycleId(state)]?.cycleMonth;

const WidgetPerformanceHeader = () => {
  const { toMonthLong } = useMonthLong();
  const month = useSelector(selectCurrentMonth);
  return <HeaderBase iconLeft title={month === undefined ? undefined : toMonthLong(month)} />;
};

/** How the current cycle's spending compares with the customer's average. */
export const PerformanceDetailPage = () => {
  const { t } = useTranslation();
  const { performance, requestState } = useSelector(getPerformance);
  // Another month may begin while the page is open: its figures come a moment later.
  const areKnown = requestState === RequestState.SUCCESS || performance.points.length > 0;
  useFocusEffect(useCallback(() => DmmFirebaseScreenEventsCreators.widgetPerformance(), []));
  return (
    <ContainerWhiteGrow>
      <WidgetPerformanceHeader />
      <ScrollView>
        <Box styles={{ flexDirection: 'column', paddingHorizontal: HORIZONTAL_PADDING }} sx={{ pv: 's7', gap: 's8' }}>
          <TitleInfo title={t('DMM.dashboard.generalView.activity.widgets.performance.detail.title')} />
          {areKnown ? (
            <>
              <PerformanceDetailDisclaimer />
              <WidgetPerformanceGraph />
              <PerformanceDetailGraphInfo />
            </>
          ) : (
            <Loader width={100} height={100} />
          )}
        </Box>
      </ScrollView>
    </ContainerWhiteGrow>
  );
};
