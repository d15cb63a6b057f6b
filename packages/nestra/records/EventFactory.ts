import type { EventDateGroup } from '#service/replies/index.ts';
import type { EventGroup, EventPaginationInfo, VaultEvents } from './types.ts';

/** Adds events; one that comes again takes the place of the one before. */
const joinEvents = (group: EventGroup, days: readonly EventDateGroup[]): EventGroup => {
  const data = { ...group.data };
  for (const { date, eventsDetails } of days) {
    const ids = new Set(eventsDetails.map(({ id }) => id));
    data[date] = [...(data[date] ?? []).filter(({ id }) => !ids.has(id)), ...eventsDetails];
  }
  return { ids: Object.keys(data), data };
};

export const EventFactory = {
  joinEvents,
  /** The events with one more page of them. */
  createEventOperation: (
    { pageNumber, hasNextPage, totalItems }: EventPaginationInfo,
    days: readonly EventDateGroup[],
    group: EventGroup,
  ): VaultEvents => ({ eventGroup: joinEvents(group, days), paginationInf: { pageNumber, hasNextPage, totalItems } }),
};
