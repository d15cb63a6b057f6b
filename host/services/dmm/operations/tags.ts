import { difference, union } from 'es-toolkit';
import { type Operations, ServiceError } from '../../operation.ts';
import { acceptChange, changeMovements, chosenEntries } from '../changeMovements.ts';
import { accept, refusal } from '../commands.ts';
import type { Customer } from '../Customer.ts';
import { CONTEXT_ID } from '../cycles.ts';
import { sideEffect } from '../sideEffects.ts';
import { changes, optional, reads, records, starts, text, texts } from '../visit.ts';

export const MOST_TAGS = 30;

const readTags = () => sideEffect('GetTags', { contextId: CONTEXT_ID });

const knownTags = ({ tags }: Customer, ids: string[]): string[] => {
  if (ids.every((id) => tags.has(id))) return ids;
  throw new ServiceError('UNKNOWN_TAG', 'There is no such tag');
};

const isTaken = ({ tags }: Customer, name: string) => [...tags.values()].includes(name);

export const tagOperations: Operations = {
  GetTags: reads(({ customer, data }) => {
    const part = optional(data, 'filterTagsByName', text)?.toLowerCase() ?? '';
    const tags = Array.from(customer.tags, ([id, name]) => ({ id, name })).filter(({ name }) => name.toLowerCase().includes(part));
    return { hasUsedTags: customer.flags.hasUsedTags, tags };
  }),

  CreateTags: starts((visit) => {
    const { customer } = visit;
    const names = texts(visit.data, 'tagNames');
    if (customer.tags.size + names.length > MOST_TAGS || names.some((name) => isTaken(customer, name))) return refusal;
    return accept(visit, () => {
      for (const name of names) customer.tags.set(crypto.randomUUID(), name);
      return { sideEffectOperations: [readTags()] };
    });
  }),

  UpdateTags: starts((visit) => {
    const tags = records(visit.data, 'tags').map((tag) => [text(tag, 'id'), text(tag, 'name')] as const);
    const ids = tags.map(([id]) => id);
    knownTags(visit.customer, ids);
    return accept(visit, () => {
      for (const [id, name] of tags) visit.customer.tags.set(id, name);
      return { sideEffectOperations: [readTags()] };
    });
  }),

  DeleteTags: starts((visit) => {
    const { customer } = visit;
    const removed = knownTags(customer, texts(visit.data, 'tagIds'));
    return accept(visit, () => {
      for (const id of removed) customer.tags.delete(id);
      const tagged = customer.movements.filter(({ tagIds }) => tagIds.some((id) => removed.includes(id)));
      const { sideEffectOperations } = changeMovements(customer, new Set(tagged.map(({ id }) => id)), ({ tagIds }) => ({
        tagIds: difference(tagIds, removed),
      }));
      return { sideEffectOperations: [readTags(), ...sideEffectOperations] };
    });
  }),

  SetTagsTransactions: starts((visit) => {
    const tagIds = knownTags(visit.customer, texts(visit.data, 'currentTagIds'));
    return acceptChange(visit, chosenEntries(visit, 'transactionsWithAccounts'), () => ({ tagIds }));
  }),

  AddTagsToTransactions: starts((visit) => {
    const added = knownTags(visit.customer, texts(visit.data, 'toAddTagIds'));
    return acceptChange(visit, chosenEntries(visit, 'transactions'), ({ tagIds }) => ({ tagIds: union(tagIds, added) }));
  }),

  RemoveTagsFromTransactions: starts((visit) => {
    const removed = texts(visit.data, 'toRemoveTagIds');
    return acceptChange(visit, chosenEntries(visit, 'transactions'), ({ tagIds }) => ({ tagIds: difference(tagIds, removed) }));
  }),

  SetHasUsedTagsFlag: changes(({ customer }) => {
    customer.flags.hasUsedTags = true;
  }),
};
