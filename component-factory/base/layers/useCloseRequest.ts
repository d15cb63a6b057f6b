import { sortBy } from 'es-toolkit';
import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';
import { type Place, usePlace } from './place.ts';

type OpenLayer = Place & { close: () => void };

/** All that the back button may close, in the order in which it was opened. */
const openLayers: OpenLayer[] = [];

const closeTopmost = () => {
  sortBy(openLayers, ['floor', 'elevation']).at(-1)?.close();
  return true;
};

type CloseRequest = {
  isOpen: boolean;
  elevation: number;
  /** Unless it lies on the floor where it stands. */
  floor?: number;
  /** Without it the layer can't be closed so, nor can those that it covers. */
  onCloseRequest?: () => void;
};

/** Calls back when the system's back button is pressed while no open layer lies above this one. The press goes no further. */
export const useCloseRequest = ({ isOpen, elevation, floor: ownFloor, onCloseRequest }: CloseRequest): void => {
  const { floor: floorHere } = usePlace();
  const floor = ownFloor ?? floorHere;
  const close = useEffectEvent(() => onCloseRequest?.());
  useEffect(() => {
    if (!isOpen) return undefined;
    const layer: OpenLayer = { floor, elevation, close: () => close() };
    openLayers.push(layer);
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => closeTopmost());
    return () => {
      openLayers.splice(openLayers.indexOf(layer), 1);
      subscription.remove();
    };
  }, [isOpen, floor, elevation]);
};
