/** By the items' keys: each one's place in reading order. */
export type Order = Readonly<Record<string, number>>;
export type GridMode = 'default' | 'sideBySide' | 'list';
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

/** The one steps between the others, which close up behind it. */
const insert = (order: Order, id: string, slot: number): Order => {
  'worklet';
  const others = keysOf(order).filter((key) => key !== id);
  return Object.fromEntries([...others.slice(0, slot), id, ...others.slice(slot)].map((key, place) => [key, place]));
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

/** The order in which the held item is at home nearest to where it is held: in a list the others make way, elsewhere one changes places with it. */
export const getOrder = ({ id, x, y, ...grid }: GridMeasures & Place & { id: string }): Order => {
  'worklet';
  const distanceIn = (positions: Order) => {
    const home = getPositions({ ...grid, positions }).positions[id];
    return home ? Math.hypot(home.x - x, home.y - y) : Infinity;
  };
  let nearest = grid.positions;
  let least = distanceIn(nearest);
  for (const [other, slot] of Object.entries(grid.positions)) {
    const order = grid.mode === 'list' ? insert(grid.positions, id, slot) : exchange(grid.positions, id, other);
    const distance = distanceIn(order);
    if (distance < least) [nearest, least] = [order, distance];
  }
  return nearest;
};
