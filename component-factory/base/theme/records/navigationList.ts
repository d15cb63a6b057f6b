/*
 * Sets a navigation row to the list's fullscreen mode and spaces its three slots. The outer slots
 * keep a margin of s6 towards the middle one, which takes the remaining width through flex 1.
 */
import type { StyleRecord } from '#styles/types.ts';
import type { BrandTokens } from '../builders.ts';
import type { ListMode } from './list.ts';

type Slot = Partial<Record<'root' | 'native' | 'web', { props: StyleRecord }>>;
export type NavigationListRecord = { item: { mode: ListMode } & Record<'startContent' | 'middleContent' | 'endContent', Slot> };

export const navigationListTheme = ({ spacing: { s6 } }: BrandTokens): NavigationListRecord => ({
  item: {
    mode: 'fullscreen',
    startContent: { root: { props: { marginRight: s6 } } },
    middleContent: { root: { props: { alignItems: 'center', flex: 1 } } },
    endContent: { root: { props: { marginLeft: s6 } } },
  },
});
