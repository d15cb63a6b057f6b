import { Box, pxToNumber } from '@component-factory/base';
import { useDesignSystemTheme } from '@vantor/core/screen-kit';
import { DraggableGrid, type ParentScrollView } from '@vantor/core/widgets';
import { memo, useCallback, useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { WidgetType } from '#enums/WidgetType.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getAvailableWidgets } from '#state/widgets/selectors.ts';
import { Error } from '#widgets/frame/Error.tsx';
import { WidgetSizes } from '#widgets/frame/WidgetSizes.ts';
import { getWidgetName } from '#widgets/WidgetsConfig.ts';
import { BanWidget } from './BanWidget.tsx';
import { Columns } from './Columns.tsx';
import { selectHasWidgets } from './selectHasWidgets.ts';
import { TopArea } from './TopArea.tsx';
import { useLoadWidgets } from './useLoadWidgets.ts';
import { useShownWidgets } from './useShownWidgets.ts';
import { WidgetCardEmptyState } from './WidgetCardEmptyState.tsx';
import { WidgetItem } from './WidgetItem.tsx';
import { WidgetsEmptyState } from './WidgetsEmptyState.tsx';
import { WidgetsLoading } from './WidgetsLoading.tsx';
import { WidgetsStaticColumns } from './WidgetsStaticColumns.tsx';

interface WidgetsProps {
  isVisible: boolean;
  /** The widgets can't be moved. */
  isWalkthrough: boolean;
  /** Scrolls when a widget is dragged to its edge. */
  parentScrollView?: ParentScrollView;
}

const OnlyBanWidget = () => (
  <Columns>{[<BanWidget key="invitation" />, <WidgetCardEmptyState key="empty" banwidgetIsShowing height={WidgetSizes.M} />]}</Columns>
);

const LONG_PRESS = { duration: 600 };
const drawItem = ({ id }: { id: WidgetType }) => (
  <Box styles={{ justifyContent: 'center' }}>
    <WidgetItem id={id} />
  </Box>
);

interface GridProps {
  widgets: readonly WidgetType[];
  isLoading: boolean;
  isFixed: boolean;
  parentScrollView?: ParentScrollView;
}

const Grid = ({ widgets, isLoading, isFixed, parentScrollView }: GridProps) => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const store = useStore<DmmRootState>();
  const { spacing } = useDesignSystemTheme();
  const items = useMemo(() => widgets.map((id) => ({ id })), [widgets]);
  const nameOf = ({ id }: { id: WidgetType }) => {
    const name = getWidgetName(id);
    return name && t(name);
  };
  const isWidget = (key: string): key is WidgetType => widgets.some((id) => id === key);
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

type ContentProps = Omit<WidgetsProps, 'isVisible'> & Omit<GridProps, 'isFixed'> & { isCurrentCycle: boolean };

const Content = ({ isWalkthrough, isCurrentCycle, ...grid }: ContentProps) => {
  const { t } = useTranslation();
  const { widgets, isLoading } = grid;
  if (!isLoading && widgets.length === 0) {
    return isCurrentCycle ? (
      <Box sx={{ mh: 's6' }}>
        <WidgetCardEmptyState />
      </Box>
    ) : (
      <WidgetsEmptyState text={t('DMM.dashboard.generalView.activity.widgets.emptyState.closedCycle')} />
    );
  }
  if (!isLoading && isCurrentCycle && widgets.length === 1 && widgets[0] === WidgetType.BanWidget) return <OnlyBanWidget />;
  return isWalkthrough ? <WidgetsStaticColumns widgets={widgets} /> : <Grid {...grid} isFixed={!isCurrentCycle} />;
};

const Area = ({ isWalkthrough, parentScrollView }: Omit<WidgetsProps, 'isVisible'>) => {
  const shown = useShownWidgets();
  const { isLoading, retry } = useLoadWidgets();
  const isKnown = useSelector(selectHasWidgets) || isLoading;
  return (
    <>
      <TopArea displayEdit={shown.isCurrentCycle && isKnown} />
      {isKnown ? (
        <Content {...shown} isLoading={isLoading} isWalkthrough={isWalkthrough} parentScrollView={parentScrollView} />
      ) : (
        <Box sx={{ mh: 90 }}>
          <Error onPress={retry} />
        </Box>
      )}
    </>
  );
};

/** What goes on in the customer's money, in cards that they choose and put in order. */
export const Widgets = memo(({ isVisible, ...area }: WidgetsProps) => (isVisible ? <Area {...area} /> : null));
