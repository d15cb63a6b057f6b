import { createSelector } from '@reduxjs/toolkit';
import { WidgetType } from '#enums/WidgetType.ts';
import type { DmmRootState } from '../DmmRootState.ts';

export const selectWidgetsEntireState = ({ appState }: DmmRootState) => appState.dmm.widgets;
export const getUserWidgets = (state: DmmRootState) => selectWidgetsEntireState(state).userWidgets;
export const getAvailableWidgets = (state: DmmRootState) => selectWidgetsEntireState(state).availableWidgets;

const withoutBanWidgets = (widgets: WidgetType[]) => widgets.filter((widget) => widget !== WidgetType.BanWidget);

export const selectUserWidgetsWithoutBanWidgets = createSelector([getUserWidgets], withoutBanWidgets);
export const selectAvailableWidgetsWithoutBanWidgets = createSelector([getAvailableWidgets], withoutBanWidgets);
