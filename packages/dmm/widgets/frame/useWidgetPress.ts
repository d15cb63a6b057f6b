import { useTranslation } from 'react-i18next';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import type { DmmTarget } from '#navigation/DmmParamList.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import type { widgets } from '#texts/widgets.ts';

/** What a press on a widget does: it opens the widget's page, and nothing while there is none. */
export const useWidgetPress = (name: keyof typeof widgets.names, ...target: DmmTarget) => {
  const { t } = useTranslation();
  const { navigate, canOpen } = useDmmNavigation();
  if (!canOpen(target[0])) return undefined;
  return () => {
    DmmFirebaseActionEventsCreators.generalView.widgets(t(`DMM.dashboard.generalView.activity.widgets.names.${name}`));
    navigate(...target);
  };
};
