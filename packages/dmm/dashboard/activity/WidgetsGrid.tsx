/*
 * Shows the widgets in a two-column grid and saves the order after a drag. The ids are wrapped as
 * items for the grid, which hands back its keys as plain strings; these are narrowed to widget ids
 * again and sent off with the list of available widgets. While loading, the grid draws skeletons
 * made from the same ids.
 */
import { Box, pxToNumber } from '@component-factory/base';
import { useDesignSystemTheme } from '@vantor/core/screen-kit';
import { DraggableGrid, type ParentScrollView } from '@vantor/core/widgets';
import { useCallback, useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useStore } from 'react-redux';
import { WidgetType } from '#enums/WidgetType.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getAvailableWidgets } from '#state/widgets/selectors.ts';
import { getWidgetName } from '#widgets/WidgetsConfig.ts';
import { WidgetItem } from './WidgetItem.tsx';
import { WidgetsLoading } from './WidgetsLoading.tsx';

const LONG_PRESS = { duration: 600 };
const drawItem = ({ id }: { id: WidgetType }) => (
  <Box styles={{ justifyContent: 'center' }}>
    <WidgetItem id={id} />
  </Box>
);

export interface WidgetsGridProps {
  widgets: readonly WidgetType[];
  isLoading: boolean;
  /** The widgets can't be moved. */
  isFixed: boolean;
  /** Scrolls when a widget is dragged to its edge. */
  parentScrollView?: ParentScrollView;
}

/** The widgets in two columns, where the customer moves them. */
export const WidgetsGrid = ({ widgets, isLoading, isFixed, parentScrollView }: WidgetsGridProps) => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const store = useStore<DmmRootState>();
  const { spacing } = useDesignSystemTheme();
  // Rebuilt only when the list changes, so the grid doesn't get new data on every render.
  const items = useMemo(() => widgets.map((id) => ({ id })), [widgets]);
  // The invitation has its own text key here; a widget without a name yields no name and isn't
  // translated.
  const nameOf = ({ id }: { id: WidgetType }) => {
    const name = id === WidgetType.BanWidget ? 'DMM.settingsAccounts.openBankTitle' : getWidgetName(id);
    return name && t(name);
  };
  // Drops any key that isn't among the widgets shown, which also makes the narrowed type true.
  const isWidget = (key: string): key is WidgetType => widgets.some((id) => id === key);
  // The request carries only the ids shown here. A closed cycle shows a filtered list, and saving
  // that would leave out the hidden widgets, so the grid must stay fixed there. The available ids
  // are read from the store at the moment of the drop, without a subscription.
  const keepOrder = (keys: string[]) =>
    dispatch(
      DMMActions.widgets.updateUserWidgetsRequest({
        selectedWidgetIds: keys.filter(isWidget),
        availableWidgetIds: getAvailableWidgets(store.getState()),
      }),
    );
  const drawLoading = useCallback(() => <WidgetsLoading widgets={widgets} />, [widgets]);
  return (
    <DraggableGrid
      data={items}
      renderItem={drawItem}
      nameOf={nameOf}
      mode="sideBySide"
      numColumns={2}
      margin={pxToNumber(spacing.s4)}
      editing={!isFixed}
      enableShakingAnimation
      enableLongPress={LONG_PRESS}
      externalLoading={{ isLoading, renderCustomLoadingAnimation: drawLoading }}
      parentScrollView={parentScrollView}
      onDragEnd={keepOrder}
    />
  );
};
