export type DrawerSizes = {
  /** The size it opens at; else that of its content. */
  defaultSize?: number;
  minSize?: number;
  maxSize?: number;
  /** Further sizes it may rest at. */
  snapPoints?: readonly number[];
  /** Whether it may rest at full height. */
  isExtensible?: boolean;
};

/** Where the drawer may rest in a room, from low to high, and where it opens. The size of its content comes by itself. */
export const restingSizes = (
  { defaultSize = 0, minSize = 0, maxSize = 0, snapPoints = [], isExtensible = true }: DrawerSizes,
  room: number,
): { sizes: number[]; highest: number; openIndex: number } => {
  const highest = Math.min(maxSize || room, room);
  const wanted = [defaultSize, minSize, ...snapPoints, isExtensible ? highest : 0];
  const bounded = wanted.filter((size) => size > 0).map((size) => Math.min(size, highest));
  const sizes = Array.from(new Set(bounded)).toSorted((a, b) => a - b);
  return { sizes, highest, openIndex: defaultSize > 0 ? sizes.indexOf(Math.min(defaultSize, highest)) : 0 };
};
