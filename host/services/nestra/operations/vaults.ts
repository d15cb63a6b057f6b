import { groupBy, sortBy } from 'es-toolkit';
import { dayOnTheWall } from '../../days.ts';
import { type Answer, fields, type Operations, ServiceError } from '../../operation.ts';
import type { Reply } from '../contracts.ts';
import { chosenCategories, givenCategories } from '../data/categories.ts';
import { categoryPicture } from '../categoryPicture.ts';
import { customVaults } from '../plan.ts';
import { balanceOf, toEvent, toVault } from '../records.ts';
import { dayText } from '../time.ts';
import { tipsOf } from '../tipsOf.ts';
import type { Vault } from '../types.ts';
import { findAccount, findVault } from '../vaults.ts';
import { answers, answersWhole, changes } from '../visit.ts';

const PAGE_SIZE_LIMIT = 100;

/** The customer celebrates with the next look at the vault's events, and no sooner than the module knows of it. */
const announce = ({ completion }: Vault): void => {
  if (completion?.celebration === 'due') completion.celebration = 'announced';
};

export const vaultOperations: Operations = {
  GetDashboard: answers('GetDashboard', ({ customer, data, isSecondBrand }): Reply<'dashboardReply'> => {
    const account = findAccount(customer, data.accountId);
    account.vaults.forEach(announce);
    return {
      vaults: account.vaults.map(toVault),
      balance: balanceOf(account),
      displayWalkthrough: !customer.hasSeenWalkthrough,
      profileType: 'Manager',
      unseenCompletedGoalsVaultIds: account.vaults.filter(({ completion }) => completion?.isTold === false).map(({ id }) => id),
      isCustomVaultsLimited: isSecondBrand,
      ...(isSecondBrand && { maxCustomVaults: customer.mostGoals, numberOfCustomVaults: customVaults(customer).length }),
    };
  }),

  GetVaultList: answersWhole('GetVaultList', ({ customer, data }): Answer & Reply<'vaultListReply'> => {
    const { vaults } = findAccount(customer, data.accountId);
    vaults.filter(({ id }) => id === data.vaultId).forEach(announce);
    return { data: vaults.map(toVault).filter(({ id }) => id === data.vaultId) };
  }),

  GetVaultEvents: answersWhole('GetVaultEvents', ({ customer, data, pagination = {}, say }): Answer & Reply<'vaultEventsReply'> => {
    const { pageNumber, pageSize } = fields(pagination, { pageNumber: 'number', pageSize: 'number' });
    if (pageNumber < 1 || pageSize < 1 || pageSize > PAGE_SIZE_LIMIT) throw new ServiceError('BAD_REQUEST', 'There is no such page');
    const account = findAccount(customer, data.accountId);
    const { id, events, completion } = findVault([account], data.vaultId);
    const page = events.toReversed().slice((pageNumber - 1) * pageSize, pageNumber * pageSize);
    const days = groupBy(page, ({ at }) => dayText(dayOnTheWall(new Date(at))));
    const answer = {
      data: Object.entries(days).map(([date, ofDay]) => ({
        date,
        eventsDetails: ofDay.map((event) => toEvent(event, id, account, say)),
      })),
      pagination: { pageNumber, hasNextPage: pageNumber * pageSize < events.length, totalItems: events.length },
    };
    for (const { movement } of page) if (movement) movement.isSeen = true;
    if (completion?.celebration === 'announced') completion.celebration = 'over';
    return answer;
  }),

  GetCategories: answers('GetCategories', ({ say }): Reply<'categoriesReply'> => ({
    categories: [...chosenCategories, ...givenCategories].map(({ id, name, glyph, hue, suggestions }, order) => ({
      id,
      name: say(name),
      image: categoryPicture(glyph, hue),
      order,
      suggestions: suggestions.map(say),
      visible: order < chosenCategories.length,
    })),
  })),

  SortVaults: changes('SortVaults', ({ customer, data }) => {
    const account = findAccount(customer, data.accountId);
    const places = new Map(data.vaults.map(({ vaultId, order }) => [findVault([account], vaultId).id, order]));
    account.vaults = sortBy(account.vaults, [({ id }) => places.get(id) ?? Infinity]);
  }),

  disclaimers: answers('disclaimers', ({ customer, data }): Reply<'disclaimersReply'> => ({
    disclaimers: tipsOf(findVault(customer.accounts, data.vaultId)),
  })),

  LogActivity: answers('LogActivity', ({ customer, data: { activityType, vaultId } }) => {
    if (activityType === 'Walkthrough') customer.hasSeenWalkthrough = true;
    if (!vaultId) return {};
    const vault = findVault(customer.accounts, vaultId);
    vault.activities.add(activityType);
    if (activityType === 'ViewCompletedGoalBanner' && vault.completion) vault.completion.isTold = true;
    return {};
  }),
};
