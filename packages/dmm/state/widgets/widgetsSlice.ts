import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import { WIDGETS_ALLOWED, WidgetType } from '#enums/WidgetType.ts';
import { getDmmRequest, getDmmSuccess } from '../globalActions.ts';
import { unchanged } from '../unchanged.ts';
import type { UserWidgetsPayload, WidgetsState } from './types.ts';

export const widgetsInitialState: WidgetsState = { userWidgets: [], availableWidgets: [] };

const keepAllowed = (widgets: WidgetType[] = []) => widgets.filter((widget) => WIDGETS_ALLOWED.includes(widget));

const toState = ({ selectedWidgetIds, availableWidgetIds }: UserWidgetsPayload): WidgetsState => ({
  userWidgets: selectedWidgetIds,
  availableWidgets: availableWidgetIds,
});

const CHANGED = { isChanged: true, isNewer: true };
const isNotBanWidget = (widget: WidgetType) => widget !== WidgetType.BanWidget;

export const widgetsSlice = createSlice({
  name: '@@business-app/dmm/widgets',
  initialState: widgetsInitialState,
  reducers: {
    updateUserWidgetsRequest: (_state, { payload }: PayloadAction<UserWidgetsPayload>) => ({ ...toState(payload), isNewer: true }),
    updateUserWidgetsSuccess: (state, { payload }: PayloadAction<UserWidgetsPayload>) => {
      if (state.isChanged) return;
      const isClosed = !state.userWidgets.includes(WidgetType.BanWidget);
      Object.assign(state, toState(payload), { isNewer: true });
      if (isClosed) state.userWidgets = state.userWidgets.filter(isNotBanWidget);
    },
    updateUserWidgetsFailure: unchanged(),
    addWidget: (state, { payload }: PayloadAction<WidgetType>) => {
      state.userWidgets.push(payload);
      state.availableWidgets = state.availableWidgets.filter((widget) => widget !== payload);
      Object.assign(state, CHANGED);
    },
    removeWidget: (state, { payload }: PayloadAction<WidgetType>) => {
      state.userWidgets = state.userWidgets.filter((widget) => widget !== payload);
      state.availableWidgets.push(payload);
      // The bank is told by itself that its message was closed.
      Object.assign(state, isNotBanWidget(payload) ? CHANGED : { isNewer: true });
    },
    /** The order doesn't name the bank's message, which stays first. */
    updateWidgetOrder: (state, { payload }: PayloadAction<WidgetType[]>) => {
      const hasBanWidget = state.userWidgets.includes(WidgetType.BanWidget);
      state.userWidgets = hasBanWidget ? [WidgetType.BanWidget, ...payload] : payload;
      Object.assign(state, CHANGED);
    },
  },
  extraReducers: (builder) => {
    builder.addCase(getDmmRequest, (state) => {
      delete state.isNewer;
    });
    builder.addCase(getDmmSuccess, (state, { payload: { payload } }) => {
      if (payload.action !== GetDmmAction.DASHBOARD || state.isChanged || state.isNewer) return;
      state.userWidgets = keepAllowed(payload.widgets?.userWidgets);
      state.availableWidgets = keepAllowed(payload.widgets?.availableWidgets);
    });
  },
});
