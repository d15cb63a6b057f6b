import { useTranslation } from 'react-i18next';
import { CurrencyWithPrivacy } from '#components/amounts/CurrencyWithPrivacy.tsx';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useGetTextBlockAmountSize } from '#widgets/amounts/useGetTextBlockAmountSize.ts';
import { DashboardCardWidget } from '#widgets/frame/DashboardCardWidget.tsx';
import { useWidgetPress } from '#widgets/frame/useWidgetPress.ts';
import { WidgetContent } from '#widgets/frame/WidgetContent.tsx';
import { WidgetSizes } from '#widgets/frame/WidgetSizes.ts';
import { WidgetTitle } from '#widgets/frame/WidgetTitle.tsx';
import { SavedInvestedChart } from './SavedInvestedChart.tsx';
import { useSavedInvestedData } from './useSavedInvestedData.ts';

/** What the selected cycle saved and invested, beside the months before. */
export const SavedInvested = () => {
  const { t } = useTranslation();
  const { selectedCycleId, data, maxAmount, isBeginner, isLoading } = useSavedInvestedData();
  const { valueSize } = useGetTextBlockAmountSize({ key: 'small' });
  const total = data.find(({ cycleId }) => cycleId === selectedCycleId)?.amount ?? 0;
  const press = useWidgetPress('savedInvested', isBeginner ? DMMPaths.DMM_SAVED_INVESTED_EMPTY_STATE : DMMPaths.DMM_SAVED_INVESTED_DETAIL);
  return (
    <DashboardCardWidget height={WidgetSizes.XS} isLoading={isLoading}>
      <WidgetContent onPress={press} sx={{ pt: 's4' }}>
        <WidgetTitle sx={{ mb: 's2' }}>{t('DMM.dashboard.generalView.activity.widgets.savedInvested.title')}</WidgetTitle>
        <CurrencyWithPrivacy privacyVariant="light" floatValue={Math.max(total, 0)} hideCents={total === 0} size={valueSize(total)} />
        <SavedInvestedChart selectedCycleId={selectedCycleId} categories={data} maxAmount={maxAmount} />
      </WidgetContent>
    </DashboardCardWidget>
  );
};
