import { useFocusEffect } from '@react-navigation/native';
import { NativeBridgeFloatingButton } from '@vantor/core/bridges';
import { noop } from 'es-toolkit';
import { useCallback } from 'react';

const show = (isVisible: boolean) => {
  NativeBridgeFloatingButton.changeFloatingButtonVisibility(isVisible).catch(noop); // told on the console already
};

/** The host's floating button isn't there while the page is in front. */
export const useChangeFloatingButtonVisibility = () =>
  useFocusEffect(
    useCallback(() => {
      show(false);
      return () => show(true);
    }, []),
  );
