import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { difference, union } from 'es-toolkit';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import { WIDGETS_ALLOWED, WidgetType } from '#enums/WidgetType.ts';
import { getDmmSuccess } from '../globalActions.ts';
import { unchanged } from '../unchanged.ts';
import type { UserWidgetsPayload, WidgetsState } from './types.ts';

export const widgetsInitialState: WidgetsState = { userWidgets: [], availableWidgets: [] };

const keepAllowed = (widgets: WidgetType[] = []) => widgets.filter((widget) => WIDGETS_ALLOWED.includes(widget));

export const widgetsSlice = createSlice({
  name: '@@business-app/dmm/widgets',
  initialState: widgetsInitialState,
  reducers: {
    updateUserWidgetsRequest: unchanged<UserWidgetsPayload>(),
    updateUserWidgetsSuccess: ({ availableWidgets }, { payload }: PayloadAction<UserWidgetsPayload>) => {
      // The bank's message can have been closed while the choice was saved.
      const closed = availableWidgets.filter((widget) => widget === WidgetType.BanWidget);
      return {
        userWidgets: difference(payload.selectedWidgetIds, closed),
        availableWidgets: union(payload.availableWidgetIds, closed),
      };
    },
    updateUserWidgetsFailure: unchanged(),
    addWidget: (state, { payload }: PayloadAction<WidgetType>) => {
      state.userWidgets.push(payload);
      state.availableWidgets = state.availableWidgets.filter((widget) => widget !== payload);
    },
    removeWidget: (state, { payload }: PayloadAction<WidgetType>) => {
      state.userWidgets = state.userWidgets.filter((widget) => widget !== payload);
      state.availableWidgets.push(payload);
    },
    /** The order doesn't name the bank's message, which stays first. */
    updateWidgetOrder: (state, { payload }: PayloadAction<WidgetType[]>) => {
      const hasBanWidget = state.userWidgets.includes(WidgetType.BanWidget);
      state.userWidgets = hasBanWidget ? [WidgetType.BanWidget, ...payload] : payload;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(getDmmSuccess, (state, { payload: { payload } }) => {
      if (payload.action !== GetDmmAction.DASHBOARD) return;
      state.userWidgets = keepAllowed(payload.widgets?.userWidgets);
      state.availableWidgets = keepAllowed(payload.widgets?.availableWidgets);
    });
  },
});
