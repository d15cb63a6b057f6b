import { delay } from 'es-toolkit';
import { Subject } from 'rxjs';

export { clamp } from 'es-toolkit';
export { v4 as generateGuid } from 'uuid';

/** A value that takes statements to work out, in the middle of an expression. */
export const derive = <T>(work: () => T): T => work();
export const wait = (milliseconds: number): Promise<void> => delay(milliseconds);
export const createSubject = <T = void>(): Subject<T> => new Subject<T>();

export const hasEntries = (record?: object | null): boolean => Object.keys(record ?? {}).length > 0;
export const isPromise = (value: unknown): value is PromiseLike<unknown> =>
  typeof value === 'object' && value !== null && 'then' in value && typeof value.then === 'function';

/** The answer of a `memo` comparison, which is true where nothing is to be drawn again. */
export const shouldRender = (needed: boolean): boolean => !needed;

export const or = {
  und: <T>(condition: unknown, value: T): T | undefined => (condition ? value : undefined),
};

export const unicode = { NBSP: '\u00A0' } as const;
