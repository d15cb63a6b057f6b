import type { ColorToken } from '@component-factory/base';
import { orderBy, sumBy } from 'es-toolkit';
import { OTHERS_ID } from '#constants/categoryIds.ts';
import { MAX_CIRCULAR_GRAPH_CATEGORIES } from '#constants/limits.ts';
import type { CategoryAggregate } from '#state/cycles/types.ts';
import { toSize } from '#utilities/toSize.ts';
import type { CategoryColors } from './useCategoryColors.ts';

/** What a slice and a card show. */
export interface ChartCategory {
  id: string;
  label: string;
  spentAmount: number;
  /** The slice's weight, in percent. */
  value: number;
  color: ColorToken;
  /** The address of a picture. */
  icon?: string;
}

interface ChartOptions {
  colors: CategoryColors;
  iconOf: (categoryId: string) => string | undefined;
  /** Of the customer's own categories: they may have another one by now than the figures tell. */
  nameOf: (categoryId: string) => string | undefined;
  /** The slice that gathers the small categories. */
  others: { icon: string; label: (count: number) => string };
}

/** In percent: a slice has to be wide enough for its icon. */
const LEAST_VALUE = 7;

/** The largest categories with all others in one, and each category by itself. */
export const toChartCategories = (
  categories: readonly (CategoryAggregate & { spentAmount: number })[],
  { colors, iconOf, nameOf, others }: ChartOptions,
) => {
  const whole = sumBy(categories, ({ spentAmount }) => toSize(spentAmount)) || 1;
  const all = orderBy(categories, [({ spentAmount }) => toSize(spentAmount)], ['desc']).map(
    ({ id, name = '', spentAmount }, index): ChartCategory => ({
      id,
      label: nameOf(id) ?? name,
      spentAmount,
      value: Math.max((toSize(spentAmount) / whole) * 100, LEAST_VALUE),
      color: colors[index] ?? colors[5],
      icon: iconOf(id),
    }),
  );
  const largest = all.slice(0, MAX_CIRCULAR_GRAPH_CATEGORIES);
  const rest = all.slice(MAX_CIRCULAR_GRAPH_CATEGORIES);
  if (rest.length === 0) return { gathered: all, all };

  const gatheredRest: ChartCategory = {
    id: OTHERS_ID,
    label: others.label(rest.length),
    spentAmount: sumBy(rest, ({ spentAmount }) => spentAmount),
    value: Math.max(100 - sumBy(largest, ({ value }) => value), LEAST_VALUE),
    color: colors[5],
    icon: others.icon,
  };
  return { gathered: [...largest, gatheredRest], all };
};
