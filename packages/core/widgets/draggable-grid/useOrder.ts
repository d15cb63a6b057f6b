import { useHandler } from '@component-factory/base';
import { useEffect, useState } from 'react';
import { exchange, keysOf, type Order } from './gridLayout.ts';
import type { SharedGrid } from './SharedGrid.ts';

type Items = readonly { id: string | number }[];
/** Given the items' keys in their order, and each one's place. */
export type OrderListener = (keys: string[], order: Order) => void;

const orderOf = (data: Items): Order => Object.fromEntries(data.map(({ id }, place) => [String(id), place]));

/** The order as it is while nothing is held: that of the list, until the customer changes it. */
export const useOrder = (data: Items, { positions }: SharedGrid, onDragEnd?: OrderListener) => {
  const [settled, settle] = useState(() => ({ data, order: orderOf(data) }));
  if (settled.data !== data) settle({ data, order: orderOf(data) });
  useEffect(() => positions.set(orderOf(data)), [data, positions]);
  const { order } = settled;

  const drop = useHandler((dropped: Order) => {
    settle({ data, order: dropped });
    onDragEnd?.(keysOf(dropped), dropped);
  });
  const move = (id: string, by: 1 | -1) => {
    const other = keysOf(order)[(order[id] ?? 0) + by];
    if (other === undefined) return;
    const moved = exchange(order, id, other);
    positions.set(moved);
    drop(moved);
  };
  return { order, drop, move };
};
