import type { GalleryPage } from './types.ts';

type Context = { keys: () => string[]; (key: string): Promise<{ page?: GalleryPage }> };
declare const require: { context: (folder: string, deep: boolean, name: RegExp, mode: 'lazy') => Context };

const context = require.context('./pages', false, /\.tsx$/, 'lazy');

export const pageNames: readonly string[] = context.keys().map((key) => key.replace(/^\.\/|\.tsx$/g, ''));

/** A page's code is loaded when it is opened. */
export const loadPage = async (name: string): Promise<GalleryPage | undefined> =>
  pageNames.includes(name) ? (await context(`./${name}.tsx`)).page : undefined;
