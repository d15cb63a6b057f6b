/** Style entries of one record, ready for a native view. */
export type NativeEntries = Record<string, unknown>;

const sides = (prefix: string, suffix = '') => ['Top', 'Right', 'Bottom', 'Left'].map((side) => `${prefix}${side}${suffix}`);
const box = (name: string): Record<string, string[]> => ({
  [name]: [...sides(name), ...['Vertical', 'Horizontal', 'Start', 'End', 'Block', 'Inline'].map((side) => `${name}${side}`)],
  [`${name}Vertical`]: [`${name}Top`, `${name}Bottom`],
  [`${name}Horizontal`]: [`${name}Left`, `${name}Right`, `${name}Start`, `${name}End`],
});

/** A later short entry replaces the earlier entries of single sides, as in a style sheet; native views let the single side win. */
const REPLACED: Readonly<Record<string, readonly string[] | undefined>> = {
  ...box('margin'),
  ...box('padding'),
  gap: ['rowGap', 'columnGap'],
  borderWidth: sides('border', 'Width'),
  borderColor: sides('border', 'Color'),
  borderRadius: ['TopLeft', 'TopRight', 'BottomRight', 'BottomLeft'].map((corner) => `border${corner}Radius`),
};

export const putEntry = (entries: NativeEntries, name: string, value: unknown): void => {
  for (const single of REPLACED[name] ?? []) delete entries[single];
  entries[name] = value;
};

export const putEntries = (entries: NativeEntries, added: Readonly<NativeEntries>): void => {
  for (const name in added) putEntry(entries, name, added[name]);
};
