/** For what a component can't draw without. */
export function assertDefined<T>(value: T, name = 'A part of the theme'): asserts value is NonNullable<T> {
  if (value === undefined || value === null) throw new Error(`${name} is missing.`);
}
