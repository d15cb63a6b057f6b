/** By the items' keys: each one's place in reading order. */
export type Order = Readonly<Record<string, number>>;
export type GridMode = 'default' | 'sideBySide';
type Place = { x: number; y: number };
export type GridLayout = { positions: Readonly<Record<string, Place>>; contentHeight: number };

type GridMeasures = {
  /** The items' heights by their keys. */
  elements: Readonly<Record<string, number>>;
  positions: Order;
  numColumns: number;
  itemWidth: number;
  mode?: GridMode;
};

export const keysOf = (order: Order): string[] => {
  'worklet';
  return Object.keys(order).sort((a, b) => (order[a] ?? 0) - (order[b] ?? 0));
};

export const exchange = (order: Order, first: string, second: string): Order => {
  'worklet';
  return { ...order, [first]: order[second] ?? 0, [second]: order[first] ?? 0 };
};

/** Stacks the items in columns: side by side in turn, or each in the column that is shortest so far. */
export const getPositions = ({ elements, positions, numColumns, itemWidth, mode = 'default' }: GridMeasures): GridLayout => {
  'worklet';
  const heights = Array.from({ length: numColumns }, () => 0);
  const places: Record<string, Place> = {};
  keysOf(positions).forEach((key, slot) => {
    const column = mode === 'sideBySide' ? slot % numColumns : heights.indexOf(Math.min(...heights));
    const y = heights[column] ?? 0;
    places[key] = { x: column * itemWidth, y };
    heights[column] = y + (elements[key] ?? 0);
  });
  return { positions: places, contentHeight: Math.max(...heights) };
};

/** The order in which the held item is at home nearest to where it is held: it changes places with one other item at most. */
export const getOrder = ({ id, x, y, ...grid }: GridMeasures & Place & { id: string }): Order => {
  'worklet';
  const distanceIn = (positions: Order) => {
    const home = getPositions({ ...grid, positions }).positions[id];
    return home ? Math.hypot(home.x - x, home.y - y) : Infinity;
  };
  let nearest = grid.positions;
  let least = distanceIn(nearest);
  for (const other of Object.keys(grid.positions)) {
    const order = exchange(grid.positions, id, other);
    const distance = distanceIn(order);
    if (distance < least) [nearest, least] = [order, distance];
  }
  return nearest;
};
