import { memo } from 'react';
import type { WidgetType } from '#enums/WidgetType.ts';
import { DashboardCardWidget } from '#widgets/frame/DashboardCardWidget.tsx';
import { WidgetSizes } from '#widgets/frame/WidgetSizes.ts';
import { getWidgetHeight } from '#widgets/WidgetsConfig.ts';
import { Columns } from './Columns.tsx';

const { S, M } = WidgetSizes;
/** While the customer's widgets aren't known. */
const USUAL_HEIGHTS = [M, S, S, M];

/** Stands in place of the widgets, as high as they will be. */
export const WidgetsLoading = memo(({ widgets }: { widgets: readonly WidgetType[] }) => {
  const heights = widgets.length > 0 ? widgets.map((id) => getWidgetHeight(id) ?? M) : USUAL_HEIGHTS;
  return (
    <Columns>
      {heights.map((height, index) => (
        // oxlint-disable-next-line react/no-array-index-key -- a skeleton is its place
        <DashboardCardWidget key={index} isLoading height={height} />
      ))}
    </Columns>
  );
});
