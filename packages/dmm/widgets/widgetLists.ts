import { WidgetType } from '#enums/WidgetType.ts';

const { Budgets, SpendingTop, Categorization, Performance, SavedInvested } = WidgetType;

/** Of a customer who hasn't chosen any. */
export const WIDGETS_DEFAULT: readonly WidgetType[] = [Budgets, SpendingTop, Categorization, Performance, SavedInvested];
/** Those that have something to say of a cycle that has ended. */
export const WIDGETS_AVAILABLE_CLOSED_CYCLES: readonly WidgetType[] = [Budgets, SpendingTop, Categorization, SavedInvested];
