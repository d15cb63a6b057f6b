/** Works something out once for each theme, for all components that ask. */
export const oncePerTheme = <Theme extends object, T>(make: (theme: Theme) => T): ((theme: Theme) => T) => {
  const made = new WeakMap<Theme, { value: T }>();
  return (theme) => {
    const known = made.get(theme) ?? { value: make(theme) };
    made.set(theme, known);
    return known.value;
  };
};
