import { useEffect, useSyncExternalStore } from 'react';
import type { Place } from './place.ts';

/** The places of open dialogs. */
const dialogs = new Set<Place>();
const listeners = new Set<() => void>();
const tell = () => listeners.forEach((listener) => listener());

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

const isBelow = (place: Place, dialog: Place) =>
  place.floor === dialog.floor ? place.elevation < dialog.elevation : place.floor < dialog.floor;

/** For as long as it is open, a dialog covers all that lies lower. */
export const useCovering = (isOpen: boolean, { floor, elevation }: Place): void =>
  useEffect(() => {
    if (!isOpen) return undefined;
    const dialog = { floor, elevation };
    dialogs.add(dialog);
    tell();
    return () => {
      dialogs.delete(dialog);
      tell();
    };
  }, [isOpen, floor, elevation]);

/** For a view that dialogs may cover: an Android phone's screen reader would read on behind them. */
export const useReadable = (place: Place) => {
  const isCovered = useSyncExternalStore(subscribe, () => Array.from(dialogs).some((dialog) => isBelow(place, dialog)));
  return { importantForAccessibility: isCovered ? 'no-hide-descendants' : 'auto' } as const;
};
