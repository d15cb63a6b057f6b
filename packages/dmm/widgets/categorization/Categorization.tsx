import { Box, type ElementSizeKey, useColorToken } from '@component-factory/base';
import { TextBlock, Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { IconsKeys } from '#components/icons/IconsKeys.ts';
import { useGetMappingIcons } from '#components/icons/useGetMappingIcons.ts';
import { RoundIcon } from '#components/round-icon/RoundIcon.tsx';
import { RequestState } from '#constants/RequestState.ts';
import type { DmmTarget } from '#navigation/DmmParamList.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import { selectSelectedCycleId } from '#state/base/selectors.ts';
import { DashboardCardWidget } from '#widgets/frame/DashboardCardWidget.tsx';
import { Error } from '#widgets/frame/Error.tsx';
import { useWidgetPress } from '#widgets/frame/useWidgetPress.ts';
import { useWidgetRetry } from '#widgets/frame/useWidgetRetry.ts';
import { WidgetContent } from '#widgets/frame/WidgetContent.tsx';
import { WidgetSizes } from '#widgets/frame/WidgetSizes.ts';
import { WidgetTitle } from '#widgets/frame/WidgetTitle.tsx';
import { useUncategorizedTransactionsCount } from './useUncategorizedTransactionsCount.ts';

const RING_WIDTH = 1.67;

const sizeOf = (count: number): ElementSizeKey => {
  const digits = String(count).length;
  if (digits < 8) return 'small';
  return digits === 8 ? 'xSmall' : 'xxSmall';
};

const toTarget = (cycleIds: string[]): DmmTarget =>
  cycleIds.length > 0
    ? [DMMPaths.DMM_ASSIGN_CATEGORY, { cycleIds, isCaroussel: true, shouldGoToConclusionAfterCategorization: true }]
    : [DMMPaths.DMM_CATEGORIZATION_EMPTY_STATE];

const useLook = createLook({
  tvq: { infoAppearance: 'microcopy-100-02', iconSize: 'small' },
  qx: { infoAppearance: 'microcopy-75-01', iconSize: 'medium' },
} as const);

const Count = () => {
  const { infoAppearance, iconSize } = useLook();
  const { t } = useTranslation();
  const ringColor = useColorToken()('color_02.100');
  const question = useGetMappingIcons()[IconsKeys.QuestionO];
  const { uncategorizedTransactionsTotal } = useUncategorizedTransactionsCount();
  const { number, cycleIds, uncategorizedTransactionsFromPreviousCycles } = uncategorizedTransactionsTotal;
  return (
    <WidgetContent onPress={useWidgetPress('categorization', ...toTarget(cycleIds))}>
      <WidgetTitle sx={{ mb: 's2' }}>{t('DMM.dashboard.generalView.activity.widgets.categorization.title')}</WidgetTitle>
      <TextBlock.Currency hideCents floatValue={number} size={sizeOf(number)} fontWeight="semiStrong" />
      <Box sx={{ alignItems: 'center', mt: 's6' }}>
        <Box styles={{ minWidth: '30%' }}>
          <RoundIcon
            size={iconSize}
            icon={{ source: question, svgProps: { fill: 'color_02.100' } }}
            color="color_01.50"
            borderColor={ringColor}
            borderWidth={RING_WIDTH}
          />
        </Box>
        {number > 0 && uncategorizedTransactionsFromPreviousCycles && (
          <Typography appearance={infoAppearance} colorToken="secondary-light" sx={{ flex: 1, ml: 's3' }}>
            {t('DMM.dashboard.generalView.activity.widgets.categorization.previousMonths')}
          </Typography>
        )}
      </Box>
    </WidgetContent>
  );
};

/** How many transactions have no category yet; a press leads to them. */
export const Categorization = () => {
  const { t } = useTranslation();
  const cycleId = useSelector(selectSelectedCycleId);
  const { requestState } = useUncategorizedTransactionsCount();
  const { retry, isLoading } = useWidgetRetry((filter) =>
    DMMActions.transactions.getUncategorizedTransactionsByCycleRequest({ ...filter, cycleIds: [cycleId] }),
  );
  return (
    <DashboardCardWidget height={WidgetSizes.XS} isLoading={isLoading || requestState === RequestState.LOADING}>
      {requestState === RequestState.SUCCESS ? (
        <Count />
      ) : (
        <Error title={t('DMM.dashboard.generalView.activity.widgets.categorization.title')} onPress={retry} />
      )}
    </DashboardCardWidget>
  );
};
