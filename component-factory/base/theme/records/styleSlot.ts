import type { StyleRecord } from '#styles/types.ts';

/** Styles of every platform, and those that a phone or a web page lays over them. */
export type StyleSlot = Partial<Record<'root' | 'native' | 'web', { styles: StyleRecord }>>;
