import { omitBy } from 'es-toolkit';
import type { ToastProps } from './types.ts';

const RECORDS = ['placement', 'containerStyles', 'actionButtonProps', 'events'] as const satisfies readonly (keyof ToastProps)[];

/** The defaults with a toast's own properties over them, its records entry by entry. */
export const mergeToastProps = (defaults: ToastProps, props: ToastProps = {}): ToastProps => {
  const given: ToastProps = omitBy(props, (value) => value === undefined);
  const records = RECORDS.filter((name) => defaults[name] && given[name]).map((name) => [name, { ...defaults[name], ...given[name] }]);
  return { ...defaults, ...given, ...Object.fromEntries(records) };
};
