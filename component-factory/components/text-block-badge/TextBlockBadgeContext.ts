import { createContext, use } from 'react';

/** The surface that the block stands on. */
export type TextBlockBadgeVariant = 'light' | 'dark';

export const TextBlockBadgeProvider = createContext<TextBlockBadgeVariant>('light');
export const useTextBlockBadgeContext = (): TextBlockBadgeVariant => use(TextBlockBadgeProvider);
