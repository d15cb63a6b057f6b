import { Platform, SAFE_AREA, type SpringConfig } from '@component-factory/base';
import { clamp } from 'es-toolkit';

/** Newer Android phones draw the app behind their navigation bar. */
const NAVIGATION_BAR = Platform.is('android') && Platform.version >= 35 ? 60 : 0;

export type ReachLimits = { baseline?: number; size?: number; safeArea?: number };

/** How far a drawer rises above the edge, and how far it may reach into a screen of that extent. */
export const reachLimits = ({ baseline = 0, size = 0, safeArea = SAFE_AREA }: ReachLimits, extent: number) => {
  const available = Math.max(0, extent - safeArea);
  const lift = baseline + NAVIGATION_BAR;
  return { lift, most: clamp(lift + (size || available), 0, available) };
};

export const SPRING_CONFIG: SpringConfig = { tension: 260, friction: 32 };

/** Leaves at a speed, in pixels per millisecond. */
export const hideSpringConfig = (speed: number): SpringConfig => ({ ...SPRING_CONFIG, velocity: -speed, clamp: true });

/** Between these lies the speed at which a drawer leaves. */
export const LEAVING_SPEED = { lowest: 1.5, highest: 3 };
