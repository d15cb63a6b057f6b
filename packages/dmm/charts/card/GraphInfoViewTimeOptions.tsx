import { useTranslation } from 'react-i18next';
import { useDispatch, useStore } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { VisualizationMode } from '#constants/VisualizationMode.ts';
import { DMMActions } from '#state/actions.ts';
import { getCurrentCycleId } from '#state/base/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { useVisualizationMode } from '../useVisualizationMode.ts';
import { TabSwitchNavigation } from './TabSwitchNavigation.tsx';

const { base } = DMMActions;
const VIEW = 'DMM.dashboard.detailsView';

/** One, six or twelve cycles. */
export const GraphInfoViewTimeOptions = ({ categoryId }: { categoryId?: string }) => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const store = useStore<DmmRootState>();
  const shown = useVisualizationMode(categoryId);
  const options = [
    { mode: VisualizationMode.DAILY, label: t(`${VIEW}.outsideNavigationSwitch.option1`), name: t(`${VIEW}.timeOptions.daily`) },
    { mode: VisualizationMode.MONTHS6, label: t(`${VIEW}.outsideNavigationSwitch.option2`), name: t(`${VIEW}.timeOptions.months6`) },
    { mode: VisualizationMode.MONTHS12, label: t(`${VIEW}.outsideNavigationSwitch.option3`), name: t(`${VIEW}.timeOptions.months12`) },
  ];
  const show = (index: number) => {
    const { mode, name } = options[index]!;
    DmmFirebaseActionEventsCreators.generalDetails.selectDate(name);
    if (mode === VisualizationMode.DAILY) dispatch(base.updateSelectedCycleId({ cycleId: getCurrentCycleId(store.getState()) }));
    else dispatch(base.updateWeeklyViewVisualizationMode(false));
    dispatch(base.updateDetailsGraphSelectedCycleId('')); // the chart opens with its newest bars again
    dispatch(categoryId ? base.updateCategoryDetailVisualizationMode(mode) : base.updateDetailsViewVisualizationMode(mode));
  };
  return <TabSwitchNavigation tabs={options} selected={options.findIndex(({ mode }) => mode === shown)} onPressTab={show} />;
};
