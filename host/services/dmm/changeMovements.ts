import { uniq } from 'es-toolkit';
import { type Answer, ServiceError } from '../operation.ts';
import { type Entry, entriesOf } from './analyse.ts';
import { accept } from './commands.ts';
import type { SideEffectOperation } from './contracts.ts';
import { currentCycle, type Customer, cyclesOf } from './Customer.ts';
import { CONTEXT_ID, cycleId } from './cycles.ts';
import type { Movement } from './life.ts';
import { filteredSideEffect, sideEffect } from './sideEffects.ts';
import { type Data, records, text, type Visit } from './visit.ts';

/** The transactions that a request lists under this name. */
export const chosenEntries = ({ customer, data }: Visit, name: string): Entry[] => entriesAt(customer, records(data, name));

export const entriesAt = (customer: Customer, placements: Data[]): Entry[] => {
  const ids = new Set(placements.map((placement) => text(placement, 'transactionId')));
  const found = entriesOf(customer).filter(({ id }) => ids.has(id));
  if (found.length < ids.size) throw new ServiceError('UNKNOWN_TRANSACTION', 'There is no such transaction');
  return found;
};

/** More than these aren't sent one by one. */
const MOST_BY_ID = 50;

/** What the module has to read again once these have changed. */
const readAgain = (customer: Customer, changed: Entry[], before: Entry[]): SideEffectOperation[] => {
  if (changed.length === 0) return [];
  const touched = [...changed, ...before];
  const cycles = uniq(touched.map(({ cycle }) => cycle));
  const oldest = Math.min(...cycles);
  const numberOfCyclesRequested = cyclesOf(customer).indexOf(oldest) + 1;
  const transactionPlacementIds = changed.map(({ id, accountId }) => ({ transactionId: id, accountId }));
  return [
    ...(changed.length > MOST_BY_ID
      ? [sideEffect('FrontEndRefreshTransactionAndAggregatesLocalData'), sideEffect('GetTransactionsStatistics')]
      : [sideEffect('GetTransactionsById', { contextId: CONTEXT_ID, transactionPlacementIds })]),
    filteredSideEffect('GetCyclesAggregate'),
    filteredSideEffect('GetAggregatesPaginated', { numberOfCyclesRequested }),
    filteredSideEffect('GetMultipleCyclesAggregate'),
    ...uniq(touched.map(({ categoryId }) => categoryId)).flatMap((categoryId) => [
      filteredSideEffect('GetAggregatesByCategoryPaginated', { categoryId, numberOfCyclesRequested }),
      filteredSideEffect('GetMultipleCyclesAggregateByCategory', { categoryId }),
    ]),
    filteredSideEffect('GetUncategorizedTransactionsByCycle', { cycleIds: cycles.map(cycleId) }),
    filteredSideEffect('GetWidgetPerformance', { cycleId: cycleId(currentCycle(customer)) }),
  ];
};

/** Changes movements now; tells how many took the change, and what to read again. */
export const changeMovements = (
  customer: Customer,
  ids: ReadonlySet<string>,
  change: (movement: Movement) => Partial<Movement> | undefined,
) => {
  const before = entriesOf(customer).filter(({ id }) => ids.has(id));
  const changedIds = new Set<string>();
  customer.movements = customer.movements.map((movement) => {
    const fieldsToChange = ids.has(movement.id) ? change(movement) : undefined;
    if (!fieldsToChange) return movement;
    changedIds.add(movement.id);
    return { ...movement, ...fieldsToChange };
  });
  const changed = entriesOf(customer).filter(({ id }) => changedIds.has(id));
  return { completedUnits: changedIds.size, sideEffectOperations: readAgain(customer, changed, before) };
};

/** Starts a command that changes these transactions, or the first half of them; those for which there is no change stay as they are. */
export const acceptChange = (visit: Visit, entries: Entry[], change: (movement: Movement) => Partial<Movement> | undefined): Answer => {
  const ids = new Set(entries.map(({ id }) => id));
  const served = visit.customer.commandsEnd === 'partial' ? new Set([...ids].slice(0, Math.ceil(ids.size / 2))) : ids;
  return accept(visit, () => changeMovements(visit.customer, served, change), ids.size);
};
