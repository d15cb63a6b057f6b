import type { SpringConfig, SpringValue } from '@component-factory/base';
import { createContext, use } from 'react';

export type DrawerStatus = 'expanding' | 'adjusting' | 'open' | 'collapsing' | 'closed';
export type DrawerMove = { to: number; status: DrawerStatus; config?: SpringConfig };

/** What moves a drawer, for its handle. */
export type DrawerFrame = {
  /** How far the drawer reaches into the screen. */
  reach: SpringValue;
  move: (move: DrawerMove) => void;
  /** The finger moves it, at this speed in pixels per millisecond. */
  follow: (speed: number) => void;
};

export const DrawerFrameContext = createContext<DrawerFrame | undefined>(undefined);

export const useDrawerFrame = (): DrawerFrame => {
  const frame = use(DrawerFrameContext);
  if (!frame) throw new Error('A handle moves a drawer only from inside.');
  return frame;
};
