import type { WidgetType } from '#enums/WidgetType.ts';
import { WIDGETS_DEFAULT } from '#widgets/widgetLists.ts';
import { Columns } from './Columns.tsx';
import { WidgetItem } from './WidgetItem.tsx';

/** The widgets where they can't be moved. */
export const WidgetsStaticColumns = ({ widgets = WIDGETS_DEFAULT }: { widgets?: readonly WidgetType[] }) => (
  <Columns>
    {widgets.map((id) => (
      <WidgetItem key={id} id={id} />
    ))}
  </Columns>
);
