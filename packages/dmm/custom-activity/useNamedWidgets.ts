import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import type { WidgetType } from '#enums/WidgetType.ts';
import { getWidgetName } from '#widgets/WidgetsConfig.ts';

/** The widgets with their names, without those that the dashboard has no card for. */
export const useNamedWidgets = (ids: readonly WidgetType[]): { id: WidgetType; name: string }[] => {
  const { t } = useTranslation();
  return useMemo(
    () =>
      ids.flatMap((id) => {
        const name = getWidgetName(id);
        return name ? [{ id, name: t(name) }] : [];
      }),
    [ids, t],
  );
};
