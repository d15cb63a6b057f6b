import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { CurrencyWithPrivacy } from '#components/amounts/CurrencyWithPrivacy.tsx';
import { AmountState } from '#constants/AmountState.ts';
import { RequestState } from '#constants/RequestState.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import { getCurrentCycleId, getPerformance } from '#state/base/selectors.ts';
import { getPerformanceAmountState } from '#utilities/getPerformanceAmountState.ts';
import { useGetTextBlockAmountSize } from '#widgets/amounts/useGetTextBlockAmountSize.ts';
import { DashboardCardWidget } from '#widgets/frame/DashboardCardWidget.tsx';
import { Error } from '#widgets/frame/Error.tsx';
import { useWidgetPress } from '#widgets/frame/useWidgetPress.ts';
import { useWidgetRetry } from '#widgets/frame/useWidgetRetry.ts';
import { WidgetContent } from '#widgets/frame/WidgetContent.tsx';
import { WidgetSizes } from '#widgets/frame/WidgetSizes.ts';
import { WidgetTitle } from '#widgets/frame/WidgetTitle.tsx';
import { PerformanceGraph } from './PerformanceGraph.tsx';

const { ABOVE, SAME, BELOW } = AmountState;

const useLook = createLook({
  tvq: {
    description: { appearance: 'microcopy-75-02', colorToken: 'secondary-light' },
    graph: { averageColor: 'color_01.100', colors: { [ABOVE]: 'color_04.100', [SAME]: 'color_02.100', [BELOW]: 'color_06.300' } },
  },
  qx: {
    description: { appearance: 'microcopy-75-01', colorToken: 'secondary-02-light' },
    graph: { averageColor: 'color_01.100', colors: { [ABOVE]: 'color_05.100', [SAME]: 'color_01.400', [BELOW]: 'color_07.200' } },
  },
} as const);

const Difference = () => {
  const { description, graph } = useLook();
  const { t } = useTranslation();
  const { differenceAmount } = useSelector(getPerformance).performance;
  const { valueSize } = useGetTextBlockAmountSize({ key: 'small' });
  const state = getPerformanceAmountState(differenceAmount);
  return (
    <WidgetContent onPress={useWidgetPress('performance', DMMPaths.DMM_PERFORMANCE_DETAIL)} sx={{ pt: 's2' }}>
      <WidgetTitle sx={{ mb: 's2' }}>{t('DMM.dashboard.generalView.activity.widgets.performance.title')}</WidgetTitle>
      <CurrencyWithPrivacy
        privacyVariant="light"
        floatValue={Math.abs(differenceAmount)}
        hideCents={differenceAmount === 0}
        size={valueSize(differenceAmount)}
      />
      {state && (
        <>
          <Typography {...description}>{t(`DMM.dashboard.generalView.activity.widgets.performance.averageAmount.${state}`)}</Typography>
          <Box sx={{ mt: 's4' }}>
            <PerformanceGraph {...graph} state={state} />
          </Box>
        </>
      )}
    </WidgetContent>
  );
};

/** How the current cycle's spending stands beside the customer's average. */
export const Performance = () => {
  const { t } = useTranslation();
  const { requestState } = useSelector(getPerformance);
  const cycleId = useSelector(getCurrentCycleId);
  const { retry, isLoading } = useWidgetRetry((filter) => DMMActions.base.fetchPerformanceRequest({ ...filter, cycleId }));
  return (
    <DashboardCardWidget height={WidgetSizes.XS} isLoading={isLoading || requestState === RequestState.LOADING}>
      {requestState === RequestState.SUCCESS ? (
        <Difference />
      ) : (
        <Error title={t('DMM.dashboard.generalView.activity.widgets.performance.title')} onPress={retry} />
      )}
    </DashboardCardWidget>
  );
};
