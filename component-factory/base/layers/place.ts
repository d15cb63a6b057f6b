import { usePortal } from '@gorhom/portal';
import { use } from 'react';
import { LayerContext } from './LayerContext.ts';

/** Where something lies: a higher floor covers all of a lower one. */
export type Place = { floor: number; elevation: number };

/** Of what stands outside of the host for layers, and so covers all that it draws. */
const FRONT = 2;

/** Whether a host for layers stands above. */
export const useHasHost = (): boolean => {
  try {
    // oxlint-disable-next-line react-hooks/rules-of-hooks -- it throws at its first step or never
    usePortal();
    return true;
  } catch {
    return false; // that is how the library says that no provider stands above
  }
};

/** The place of the surrounding layer; the screen itself lies at the bottom. */
export const usePlace = (): Place => {
  const hasHost = useHasHost();
  const { elevation, floor = hasHost ? 0 : FRONT } = use(LayerContext);
  return { floor, elevation };
};
