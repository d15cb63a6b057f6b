import { Box } from '@component-factory/base';
import { Link, Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { getRefreshingDMM, selectSelectedCycleId } from '#state/base/selectors.ts';
import { getCyclesAggregate } from '#state/cycles/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { DashboardCardWidget } from '#widgets/frame/DashboardCardWidget.tsx';
import { useWidgetPress } from '#widgets/frame/useWidgetPress.ts';
import { WidgetContent } from '#widgets/frame/WidgetContent.tsx';
import { WidgetSizes } from '#widgets/frame/WidgetSizes.ts';
import { WidgetTitle } from '#widgets/frame/WidgetTitle.tsx';
import { useExpensesBars } from './useExpensesBars.ts';
import { VerticalChartBars } from './VerticalChartBars.tsx';

const SHOWN_CATEGORIES = 3;
const EMPTY_BARS = [100, 50, 25];

const hasSelectedCycle = (state: DmmRootState) => getCyclesAggregate(state).data[selectSelectedCycleId(state)] !== undefined;

const useEmptyText = createLook({
  tvq: { appearance: 'microcopy-100-02', colorToken: 'secondary-light' },
  qx: { appearance: 'microcopy-75-06', colorToken: 'secondary-02-light' },
} as const);

/** What the selected cycle spent most on. */
export const SpendingTop = () => {
  const emptyText = useEmptyText();
  const { t } = useTranslation();
  const isLoaded = useSelector(hasSelectedCycle);
  const isRefreshing = useSelector(getRefreshingDMM);
  const bars = useExpensesBars();
  const isEmpty = bars.length === 0;
  const press = useWidgetPress('spendingTop', isEmpty ? DMMPaths.DMM_SPENDING_TOP_EMPTY_STATE : DMMPaths.DMM_SPENDING_TOP_DETAIL);
  return (
    <DashboardCardWidget height={WidgetSizes.M} isLoading={!isLoaded || isRefreshing}>
      <WidgetContent onPress={press}>
        <WidgetTitle>{t('DMM.dashboard.generalView.activity.widgets.spendingTop.title')}</WidgetTitle>
        <VerticalChartBars
          items={bars.slice(0, SHOWN_CATEGORIES)}
          customSpacing={0}
          emptyBarDefaultSizes={EMPTY_BARS}
          isScrollable={false}
        />
        {isEmpty && (
          <Typography {...emptyText} textAlign="center" sx={{ mt: 's6' }}>
            {t('DMM.dashboard.generalView.activity.widgets.spendingTop.emptyText')}
          </Typography>
        )}
      </WidgetContent>
      {!isEmpty && press && (
        <Box sx={{ justifyContent: 'center', mt: 's6' }}>
          <Link size="small" middleContent={t('DMM.dashboard.generalView.activity.widgets.spendingTop.button')} onPress={press} />
        </Box>
      )}
    </DashboardCardWidget>
  );
};
