import type { DrawerAppearance, DrawerRadius, DrawerSpacing, SwipeDirection } from '@component-factory/base';
import { omitBy } from 'es-toolkit';
import { createContext, use } from 'react';
import type { DrawerPosition } from './sides.ts';

/** What a drawer hands down to its parts; each of them may be told otherwise. */
export type DrawerContextValue = {
  visible?: boolean;
  position?: DrawerPosition;
  /** `empty` keeps the room of a handle. */
  handle?: 'none' | 'empty' | 'bar' | 'up' | 'down';
  /** Lifts the content off the edge of the screen. */
  baseline?: number;
  /** The most that is seen of the card. */
  size?: number;
  /** What stays free at the opposite edge. */
  safeArea?: number;
  spacing?: DrawerSpacing;
  appearance?: DrawerAppearance;
  borderRadius?: DrawerRadius | 'none';
  /** How far a swipe over the content must go. */
  threshold?: number;
  onSwipe?: (direction: SwipeDirection) => void;
};

const Context = createContext<DrawerContextValue>({});
export const DrawerProvider = Context.Provider;

export const useDrawerContext = <P extends DrawerContextValue>(own: P): DrawerContextValue & P => ({
  ...use(Context),
  ...(omitBy(own, (value) => value === undefined) as P),
});
