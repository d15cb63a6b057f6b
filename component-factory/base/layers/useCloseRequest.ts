import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

type OpenLayer = { elevation: number; close: () => void };

/** All that the back button may close, in the order in which it was opened. */
const openLayers: OpenLayer[] = [];

const closeTopmost = () => {
  openLayers.reduce((top, layer) => (layer.elevation >= top.elevation ? layer : top)).close();
  return true;
};

/** Calls back when the system's back button is pressed while no open layer lies above this one. */
export const useCloseRequest = ({
  isOpen,
  elevation,
  onCloseRequest,
}: {
  isOpen: boolean;
  elevation: number;
  onCloseRequest?: () => void;
}): void => {
  const close = useEffectEvent(() => onCloseRequest?.());
  const isClosable = isOpen && onCloseRequest !== undefined;
  useEffect(() => {
    if (!isClosable) return undefined;
    const layer: OpenLayer = { elevation, close: () => close() };
    openLayers.push(layer);
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => closeTopmost());
    return () => {
      openLayers.splice(openLayers.indexOf(layer), 1);
      subscription.remove();
    };
  }, [isClosable, elevation]);
};
