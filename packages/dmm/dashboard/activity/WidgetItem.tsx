import { memo } from 'react';
import { WidgetType } from '#enums/WidgetType.ts';
import { WidgetsConfig } from '#widgets/WidgetsConfig.ts';
import { BanWidget } from './BanWidget.tsx';

/** One widget; nothing for an id that has none. */
export const WidgetItem = memo(({ id }: { id: WidgetType }) => {
  const Widget = WidgetsConfig()[id]?.component;
  if (id === WidgetType.BanWidget) return <BanWidget />;
  return Widget ? <Widget /> : null;
});
