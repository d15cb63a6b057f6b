import { usePortal } from '@gorhom/portal';
import { sortBy } from 'es-toolkit';
import { use, useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';
import { LayerContext } from './LayerContext.ts';

type OpenLayer = { isInFront: boolean; elevation: number; close: () => void };

/** All that the back button may close, in the order in which it was opened. */
const openLayers: OpenLayer[] = [];

const closeTopmost = () => {
  sortBy(openLayers, [({ isInFront }) => Number(isInFront), 'elevation'])
    .at(-1)
    ?.close();
  return true;
};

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

/** Calls back when the system's back button is pressed while no open layer lies above this one. The press goes no further. */
export const useCloseRequest = ({
  isOpen,
  elevation,
  onCloseRequest,
}: {
  isOpen: boolean;
  elevation: number;
  /** Without it the layer can't be closed so, nor can those that it covers. */
  onCloseRequest?: () => void;
}): void => {
  const hasHost = useHasHost();
  const isInFront = use(LayerContext).isInFront ?? !hasHost; // what stands outside of the host covers all that it draws
  const close = useEffectEvent(() => onCloseRequest?.());
  useEffect(() => {
    if (!isOpen) return undefined;
    const layer: OpenLayer = { isInFront, elevation, close: () => close() };
    openLayers.push(layer);
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => closeTopmost());
    return () => {
      openLayers.splice(openLayers.indexOf(layer), 1);
      subscription.remove();
    };
  }, [isOpen, isInFront, elevation]);
};
