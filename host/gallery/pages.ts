import { groupBy } from 'es-toolkit';
import { type ComponentType, lazy } from 'react';

type Context = { keys: () => string[]; (key: string): Promise<{ Page: ComponentType }> };
declare const require: { context: (folder: string, deep: boolean, name: RegExp, mode: 'lazy') => Context };

const context = require.context('./pages', true, /\.tsx$/, 'lazy');

/** Each file `pages/<section>/<name>.tsx` exports a `Page`; its code is loaded when it is opened. */
export const pages = context.keys().map((key) => {
  const [section = '', name = ''] = key.replace(/^\.\/|\.tsx$/g, '').split('/');
  return { section, name, Page: lazy(async () => ({ default: (await context(key)).Page })) };
});

export const sections = Object.entries(groupBy(pages, ({ section }) => section));
