/** The same function, which works each answer out once. */
export const remember =
  (find, known = new Map()) =>
  (key) => {
    if (!known.has(key)) known.set(key, find(key));
    return known.get(key);
  };
