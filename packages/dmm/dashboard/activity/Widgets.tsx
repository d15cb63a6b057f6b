/*
 * Decides what the activity area shows: an error with a retry, an empty state, the invitation
 * beside an empty card, fixed columns or the movable grid. The shown widgets come from one hook
 * and the loading state from another, and both flow down through the area to its content. As long
 * as the lists are loading they count as known, so the error appears only once loading has ended
 * with nothing.
 */
import { Box } from '@component-factory/base';
import type { ParentScrollView } from '@vantor/core/widgets';
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { WidgetType } from '#enums/WidgetType.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { Error } from '#widgets/frame/Error.tsx';
import { WidgetSizes } from '#widgets/frame/WidgetSizes.ts';
import { BanWidget } from './BanWidget.tsx';
import { Columns } from './Columns.tsx';
import { selectHasWidgets } from './selectHasWidgets.ts';
import { TopArea } from './TopArea.tsx';
import { useLoadWidgets } from './useLoadWidgets.ts';
import { useShownWidgets } from './useShownWidgets.ts';
import { WidgetCardEmptyState } from './WidgetCardEmptyState.tsx';
import { WidgetsEmptyState } from './WidgetsEmptyState.tsx';
import { WidgetsGrid, type WidgetsGridProps } from './WidgetsGrid.tsx';
import { WidgetsStaticColumns } from './WidgetsStaticColumns.tsx';

interface WidgetsProps {
  isVisible: boolean;
  /** The widgets can't be moved. */
  isWalkthrough: boolean;
  parentScrollView?: ParentScrollView;
}

const OnlyBanWidget = () => (
  <Columns>{[<BanWidget key="invitation" />, <WidgetCardEmptyState key="empty" banwidgetIsShowing height={WidgetSizes.M} />]}</Columns>
);

/**
 * Visibility is settled before this point, and whether the grid is fixed is worked out here from
 * the cycle, so neither is passed in.
 */
type ContentProps = Omit<WidgetsProps, 'isVisible'> & Omit<WidgetsGridProps, 'isFixed'> & { isCurrentCycle: boolean };

const Content = ({ isWalkthrough, isCurrentCycle, ...grid }: ContentProps) => {
  const { t } = useTranslation();
  const { widgets, isLoading } = grid;
  const canCustomize = useDmmNavigation().canOpen(DMMPaths.DMM_CUSTOM_ACTIVITY);
  // An empty list means something only after loading. Until then it goes on to the grid, which
  // draws its skeleton, except in the walkthrough.
  if (!isLoading && widgets.length === 0) {
    // The card's button needs a page to open, so a current cycle without that page gets the plain
    // text as well.
    return isCurrentCycle && canCustomize ? (
      <Columns>{[<WidgetCardEmptyState key="empty" />]}</Columns>
    ) : (
      <WidgetsEmptyState text={t('DMM.dashboard.generalView.activity.widgets.emptyState.closedCycle')} />
    );
  }
  // The invitation alone would leave the second column empty, so the card for adding widgets is
  // put beside it.
  const isAlone = widgets.length === 1 && widgets[0] === WidgetType.BanWidget;
  if (!isLoading && isCurrentCycle && isAlone && canCustomize) return <OnlyBanWidget />;
  return isWalkthrough ? <WidgetsStaticColumns widgets={widgets} /> : <WidgetsGrid {...grid} isFixed={!isCurrentCycle} />;
};

/**
 * Kept apart from the exported component so that its hooks and subscriptions exist only while the
 * area is visible.
 */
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
