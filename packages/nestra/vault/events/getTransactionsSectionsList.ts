import { orderBy } from 'es-toolkit';
import type { EventGroup, VaultEvent } from '#records/types.ts';

/** Heads the events of a day. */
export interface DayRow {
  /** As the service writes it. */
  day: string;
}
export type EventListRow = DayRow | VaultEvent;

export const isDay = (row: EventListRow): row is DayRow => 'day' in row;
export const keyOf = (row: EventListRow): string => (isDay(row) ? row.day : row.id);

/** The events below their days, the newest first. */
export const getTransactionsSectionsList = ({ data }: EventGroup): EventListRow[] =>
  orderBy(Object.entries(data), [([day]) => day], ['desc']).flatMap(([day, events]) =>
    events.length > 0 ? [{ day } as EventListRow].concat(orderBy(events, ['date'], ['desc'])) : [],
  );
