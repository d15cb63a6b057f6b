/*
 * Carries a tag's size, appearance and shade to its parts, and turns them into measures and
 * colours from the theme.
 */
import { type TagAppearance, type TagColors, type TagMeasures, type TagShade, type TagSize, type WithTheme } from '@component-factory/base';
import { createContext, use } from 'react';
import { nearestSize } from '#look/index.ts';

export type TagContextValue = { rounded?: boolean; size: TagSize; appearance: TagAppearance; shade: TagShade };

export const TagContext = createContext<TagContextValue | undefined>(undefined);

/** What a tag tells its parts. */
export const useTagContext = () => use(TagContext);

/** How a part looks in the tag around it. */
export const useTagLook = ({ tag }: WithTheme<'tag'>): { rounded: boolean; measures?: TagMeasures; colors: TagColors } => {
  // Outside a tag the context is undefined and the theme's defaults serve instead, so a part can
  // also be drawn alone.
  const { rounded = false, size, appearance, shade }: TagContextValue = useTagContext() ?? tag.defaults;
  return { rounded, measures: nearestSize(tag.size, size), colors: tag.appearance[shade][appearance] };
};
