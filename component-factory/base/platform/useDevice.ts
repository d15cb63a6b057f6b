/*
 * Sorts the screen into classes by its width and renders components again as the window changes.
 * The hooks subscribe to the same `Dimensions` event and read the width at that moment through
 * `ScreenHelper`. Breakpoints and device families are worked out separately, each from its own
 * table of limits.
 */
import { useSyncExternalStore } from 'react';
import { Dimensions } from 'react-native';
import { MediaBreakpoints, StylesBreakpoints } from '#theme/blocks/effects.ts';
import { ScreenHelper } from './ScreenHelper.ts';

export type Breakpoint = 'mobile' | 'tablet' | 'desktop';
export type DeviceFamily = 'mobile' | 'tablet' | 'laptop';
export type Device = { deviceFamily: DeviceFamily; is: (families: readonly string[]) => boolean; screen: number; clientWidth: number };

/**
 * Kept outside the hooks so that its identity is stable; React would subscribe anew whenever it
 * was given a different function.
 */
const subscribe = (changed: () => void) => {
  const subscription = Dimensions.addEventListener('change', changed);
  return () => subscription.remove();
};

export const breakpointNow = (): Breakpoint => {
  const width = ScreenHelper.clientWidth;
  // A width equal to the limit still belongs to the smaller class here, whereas in `familyOf` it
  // already belongs to the larger one.
  if (width <= StylesBreakpoints.mobile) return 'mobile';
  return width <= StylesBreakpoints.tablet ? 'tablet' : 'desktop';
};

/** The class of the screen's width; renders again only when the class changes. */
export const useBreakpoint = (): Breakpoint => useSyncExternalStore(subscribe, breakpointNow);

const familyOf = (width: number): DeviceFamily => {
  if (width < MediaBreakpoints.tablet) return 'mobile';
  return width < MediaBreakpoints.laptop ? 'tablet' : 'laptop';
};

export const useDevice = (): Device => {
  // The snapshot is the bare number: an object built on each call would look like a change each
  // time. Unlike `useBreakpoint`, this renders again with each new width, even within a family.
  const width = useSyncExternalStore(subscribe, () => ScreenHelper.clientWidth);
  const deviceFamily = familyOf(width);
  return { deviceFamily, is: (families) => families.includes(deviceFamily), screen: width, clientWidth: width };
};

type ByDevice<T> = T | ((device: Device) => T);

/** The entry for this device's family, else the default; an entry may be worked out from the device. */
export const useDeviceSelect = <T extends string | number | boolean | object | null | undefined>(
  choices: { default: ByDevice<T> } & Partial<Record<DeviceFamily, ByDevice<T>>>,
): T => {
  const device = useDevice();
  // An entry of null or undefined gives way to the default, while 0, false and an empty string
  // stand.
  const choice = choices[device.deviceFamily] ?? choices.default;
  // A function is called with the device, so it can't itself be the chosen value.
  return typeof choice === 'function' ? (choice as (device: Device) => T)(device) : choice;
};
