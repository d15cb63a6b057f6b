/*
 * Reshapes lists from the service so that reducers and selectors can look records up by key.
 * Collections go through `normalizeBy`, which keeps the order beside the records; payday forecasts
 * get the same shape with the day taken out of the record, while tags and banks become bare maps
 * without order. The functions are pure: they return new containers and leave their input alone.
 */
import type { DmmAccount, DmmOpenBankingAccount, OpenBankingBank } from './accounts/types.ts';
import type { CategoryDefinition, PersonalizedCategory } from './categories/types.ts';
import type { ContextCycle, CycleAggregate } from './cycles/types.ts';
import type { PaymentDayCycleForecast, PaymentDayCycleForecastEntry } from './payments/types.ts';
import type { DmmTag } from './tags/types.ts';

/** Records by key, beside their keys in the order of the service. */
export interface NormalizedCollection<Item> {
  /**
   * Carries the order, which `data` can't: an object lists keys such as "15" and "2" in ascending
   * order, wherever they came in.
   */
  ids: string[];
  data: Record<string, Item>;
}

/**
 * Expects distinct keys. Two items with key "a" give `ids` of "a", "a" but a single record, the
 * later one. Records are copied one level deep, so nested objects are still shared with the input.
 */
const normalizeBy = <Item extends object>(items: Item[], keyOf: (item: Item) => string): NormalizedCollection<Item> => ({
  ids: items.map(keyOf),
  data: Object.fromEntries(items.map((item) => [keyOf(item), { ...item }])),
});

const normalizeById = <Item extends { id: string }>(items: Item[]) => normalizeBy(items, ({ id }) => id);

/**
 * Undefined gives an empty collection, and a single account is treated as a list of one.
 */
export const normalizeAccounts = <Account extends DmmAccount | DmmOpenBankingAccount>(accounts: Account | Account[] = []) => {
  const list: Account[] = Array.isArray(accounts) ? accounts : [accounts];
  // Accounts with an empty id are left out before the keys are taken, so `ids` and `data` agree.
  return normalizeById(list.filter(({ id }) => id));
};

/**
 * Keyed by `cycleId`, as these records are told apart by their cycle.
 */
export const normalizeContextCycle = (cycles: ContextCycle[]) => normalizeBy(cycles, ({ cycleId }) => cycleId);

export const normalizeCycleAggregate = (aggregates: CycleAggregate[]) => normalizeBy(aggregates, ({ cycleId }) => cycleId);

export const normalizeCategoryDefinition = (definitions: CategoryDefinition[]) => normalizeById(definitions);

export const normalizeCustomCategories = (categories: PersonalizedCategory[]) => normalizeById(categories);

export const normalizeSubcategoryDefinition = <Subcategory extends { id: string }>(definitions: Subcategory[]) =>
  normalizeById(definitions);

/**
 * Levels are keyed by their name, so two of the same name end in one record.
 */
export const normalizeCategorizationLevelDefinitions = <Level extends { name: string }>(levels: Level[]) =>
  normalizeBy(levels, ({ name }) => name);

/** The forecasts by payday, "1" to "31". */
export const normalizePaymentDayCyclesForecast = (
  forecasts: PaymentDayCycleForecastEntry[],
): NormalizedCollection<PaymentDayCycleForecast> => ({
  ids: forecasts.map(({ cycleRenewalDay }) => String(cycleRenewalDay)),
  data: Object.fromEntries(
    forecasts.map(({ cycleRenewalDay, isNextCycle, currentStartDate, currentEndDate, nextStartDate, nextEndDate }) => [
      String(cycleRenewalDay),
      { isNextCycle, currentStartDate, currentEndDate, nextStartDate, nextEndDate },
    ]),
  ),
});

/** Each tag's name by its id. */
export const normalizeTags = (tags: DmmTag[]): Record<string, string> => Object.fromEntries(tags.map(({ id, name }) => [id, name]));

/** The banks by `aisCode`. */
export const normalizeOpenBankingBanks = (banks: OpenBankingBank[]): Record<string, OpenBankingBank> =>
  Object.fromEntries(banks.filter(({ aisCode }) => aisCode).map((bank) => [bank.aisCode, bank]));

/** The totals of a cycle without one of its categories. */
export const normalizeCategories = (aggregate: CycleAggregate, categoryId: string): CycleAggregate => ({
  ...aggregate,
  categories: aggregate.categories?.filter(({ id }) => id !== categoryId),
});
