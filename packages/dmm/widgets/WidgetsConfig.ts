import type { IconForm } from '@component-factory/base';
import { mapValues } from 'es-toolkit';
import type { ComponentType } from 'react';
import { BudgetsWidget } from '#budgets/widget/BudgetsWidget.tsx';
import { IconsKeys } from '#components/icons/IconsKeys.ts';
import { useGetMappingIcons } from '#components/icons/useGetMappingIcons.ts';
import { WidgetType } from '#enums/WidgetType.ts';
import type { widgets } from '#texts/widgets.ts';
import { Categorization } from './categorization/Categorization.tsx';
import { WidgetSizes } from './frame/WidgetSizes.ts';
import { Performance } from './performance/Performance.tsx';
import { SavedInvested } from './saved-invested/SavedInvested.tsx';
import { SchedulePayments } from './schedule-payments/SchedulePayments.tsx';
import { SpendingTop } from './spending-top/SpendingTop.tsx';
import { Subscriptions } from './subscriptions/Subscriptions.tsx';

interface Widget<Icon> {
  /** The key of its text. */
  name: `DMM.dashboard.generalView.activity.widgets.names.${keyof typeof widgets.names}`;
  component: ComponentType;
  loadingHeight: WidgetSizes;
  icon: Icon;
}
type WidgetConfigEntry = Widget<IconForm> & { id: WidgetType };
type ById<Entry> = { readonly [id in WidgetType]?: Entry };

const NAMES = 'DMM.dashboard.generalView.activity.widgets.names';
const { XS, S, M } = WidgetSizes;

/** The bank's message has a card of its own, the report none. */
const registry: Readonly<Record<Exclude<WidgetType, '1' | 'ban|1'>, Widget<IconsKeys>>> = {
  [WidgetType.SpendingTop]: {
    name: `${NAMES}.spendingTop`,
    component: SpendingTop,
    loadingHeight: M,
    icon: IconsKeys.ChartBarVDescending02O,
  },
  [WidgetType.Categorization]: { name: `${NAMES}.categorization`, component: Categorization, loadingHeight: XS, icon: IconsKeys.TagO },
  [WidgetType.SchedulePayments]: {
    name: `${NAMES}.schedulePayments`,
    component: SchedulePayments,
    loadingHeight: XS,
    icon: IconsKeys.CalendarO,
  },
  [WidgetType.Subscriptions]: { name: `${NAMES}.subscriptions`, component: Subscriptions, loadingHeight: M, icon: IconsKeys.SubscriptionO },
  [WidgetType.Performance]: { name: `${NAMES}.performance`, component: Performance, loadingHeight: XS, icon: IconsKeys.ChartLineO },
  [WidgetType.SavedInvested]: {
    name: `${NAMES}.savedInvested`,
    component: SavedInvested,
    loadingHeight: XS,
    icon: IconsKeys.InvestSavingO,
  },
  [WidgetType.Budgets]: { name: `${NAMES}.budgets`, component: BudgetsWidget, loadingHeight: S, icon: IconsKeys.InvestSavingO },
};

/** The widgets by id, with the brand's icons. */
export const WidgetsConfig = (): ById<WidgetConfigEntry> => {
  const icons = useGetMappingIcons();
  return mapValues(registry, ({ icon, ...widget }, id) => ({ ...widget, id, icon: icons[icon] }));
};

const widgetsById: ById<Widget<IconsKeys>> = registry;
/** Of the place that a widget needs while it loads. */
export const getWidgetHeight = (id: WidgetType) => widgetsById[id]?.loadingHeight;
/** The key of a widget's name. */
export const getWidgetName = (id: WidgetType) => widgetsById[id]?.name;
