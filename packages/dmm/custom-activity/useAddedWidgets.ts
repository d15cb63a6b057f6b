import { announce } from '@component-factory/base';
import { DOUBLE_TAP, useThrottleCallback } from '@vantor/core/screen-kit';
import { useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import type { WidgetType } from '#enums/WidgetType.ts';
import { DMMActions } from '#state/actions.ts';
import { selectUserWidgetsWithoutBanWidgets } from '#state/widgets/selectors.ts';
import type { AddedWidgetEntry } from './AddedWidgetEntry.ts';
import { useNamedWidgets } from './useNamedWidgets.ts';

const { removeWidget, updateWidgetOrder } = DMMActions.widgets;

/** The customer's widgets as rows, in their stored order until one is moved. */
export const useAddedWidgets = () => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const userWidgets = useSelector(selectUserWidgetsWithoutBanWidgets);
  const named = useNamedWidgets(userWidgets);
  // The next row comes up under the finger.
  const { callback: remove } = useThrottleCallback((id: WidgetType, name: string) => {
    dispatch(removeWidget(id));
    announce(t('DMM.dashboard.generalView.activity.customActivity.actions.removed', { name }));
  }, DOUBLE_TAP);
  const stored = useMemo(
    () =>
      named.map(({ id, name }): AddedWidgetEntry => ({
        id,
        widgetDetail: { name },
        handleRemoveButtonPress: () => remove(id, name),
      })),
    [named, remove],
  );
  const [moved, setMoved] = useState({ from: stored, widgets: stored });
  const widgets = moved.from === stored ? moved.widgets : stored;
  const placeOf = (id: WidgetType) => widgets.findIndex((widget) => widget.id === id);
  const show = (order: AddedWidgetEntry[]) => setMoved({ from: stored, widgets: order });
  return {
    widgets,
    isMoved: widgets !== stored,
    move: show,
    reset: () => show(stored),
    store: () => dispatch(updateWidgetOrder(userWidgets.toSorted((one, other) => placeOf(one) - placeOf(other)))),
  };
};
