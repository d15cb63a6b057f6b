import { WidgetType } from '#enums/WidgetType.ts';
import { createListSelector } from '../createListSelector.ts';
import type { DmmRootState } from '../DmmRootState.ts';

export const selectWidgetsEntireState = ({ appState }: DmmRootState) => appState.dmm.widgets;
export const getUserWidgets = (state: DmmRootState) => selectWidgetsEntireState(state).userWidgets;
export const getAvailableWidgets = (state: DmmRootState) => selectWidgetsEntireState(state).availableWidgets;

const withoutBanWidgets = (widgets: WidgetType[]) => widgets.filter((widget) => widget !== WidgetType.BanWidget);

export const selectUserWidgetsWithoutBanWidgets = createListSelector([getUserWidgets], withoutBanWidgets);
export const selectAvailableWidgetsWithoutBanWidgets = createListSelector([getAvailableWidgets], withoutBanWidgets);
