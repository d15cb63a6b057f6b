import { omitBy } from 'es-toolkit';

type WithDefaults<P, D> = P & Required<Pick<P, keyof P & keyof D>>;

/** Fills the members that are absent or undefined. */
export function propsWithDefaults<P extends object, D extends Partial<P>>(props: P, defaults: D): WithDefaults<P, D> {
  const filled: object = { ...defaults, ...omitBy(props, (value) => value === undefined) };
  return filled as WithDefaults<P, D>;
}
