import type { Ref, RefCallback } from 'react';

type Fn<A extends unknown[]> = ((...args: A) => unknown) | null | undefined | false;

/** One function that calls those given, in their order. */
export const mergeFn =
  <A extends unknown[]>(...functions: readonly Fn<A>[]) =>
  (...args: A): void =>
    functions.forEach((fn) => fn && fn(...args));

const attach = <T>(ref: Ref<T> | undefined, value: T | null): (() => void) | undefined => {
  if (typeof ref === 'function') {
    const detach = ref(value);
    return typeof detach === 'function' ? detach : () => ref(null);
  }
  if (!ref) return undefined;
  ref.current = value;
  return () => {
    ref.current = null;
  };
};

/** One reference that feeds all of them. */
export const mergeRefs =
  <T>(refs: readonly (Ref<T> | undefined)[]): RefCallback<T> =>
  (value) => {
    const detachments = refs.map((ref) => attach(ref, value));
    return () => detachments.forEach((detach) => detach?.());
  };

/** The properties, with each handler called beside the property's own of that name. */
export const mergeHandlers = <P extends object>(handlers: object, props: P): P => {
  const own = props as Readonly<Record<string, unknown>>;
  const merged = Object.entries(handlers).map(([name, handler]: [string, unknown]) => {
    const other = own[name];
    return [
      name,
      typeof handler === 'function' && typeof other === 'function'
        ? mergeFn(handler as Fn<unknown[]>, other as Fn<unknown[]>)
        : (other ?? handler),
    ];
  });
  return { ...props, ...Object.fromEntries(merged) };
};

/** Stores a handle in a reference from within an effect; gives back what takes it out again. */
export const imperativeHandleEffect = <H>(build: () => H, ref?: Ref<H>): (() => void) | undefined =>
  ref ? attach(ref, build()) : undefined;
