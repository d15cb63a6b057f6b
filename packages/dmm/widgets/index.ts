export { DashboardCardWidget } from './frame/DashboardCardWidget.tsx';
export { Error } from './frame/Error.tsx';
export { WidgetCardSkeleton } from './frame/WidgetCardSkeleton.tsx';
export { WidgetSizes } from './frame/WidgetSizes.ts';
export { WidgetsConfig } from './WidgetsConfig.ts';
