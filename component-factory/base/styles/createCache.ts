/** Keeps what was made for each text; once full it starts again. */
export const createCache = <T>(limit: number) => {
  const values = new Map<string, T>();
  return (key: string, make: () => T): T => {
    const known = values.get(key);
    if (known !== undefined) return known;
    const made = make();
    if (values.size >= limit) values.clear();
    values.set(key, made);
    return made;
  };
};
