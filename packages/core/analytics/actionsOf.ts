export interface ActionEvent {
  data: { eName: string; item_type?: string; eLabel?: string };
}

/** An event's name, with its fixed label if it has one. */
type Names = string | readonly [eName: string, eLabel: string];

/** Writes out the events of a page; those without a type of their own keep that of all events. */
export const actionsOf =
  (itemType?: string) =>
  <Key extends string>(names: Readonly<Record<Key, Names>>): Readonly<Record<Key, ActionEvent>> => {
    const entries = Object.entries<Names>(names).map(([key, name]) => {
      const [eName, eLabel] = typeof name === 'string' ? [name] : name;
      return [key, { data: { eName, ...(itemType && { item_type: itemType }), ...(eLabel && { eLabel }) } }];
    });
    return Object.fromEntries(entries) as Record<Key, ActionEvent>;
  };
