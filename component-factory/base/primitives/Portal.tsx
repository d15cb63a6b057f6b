import { Portal as HostedPortal, usePortal } from '@gorhom/portal';
import { type ReactNode, useEffect, useEffectEvent, useId } from 'react';
import { BackHandler, StyleSheet, View } from 'react-native';

type PortalProps = {
  visible: boolean;
  /** Higher layers lie above lower ones. */
  elevation?: number;
  /** Called when the system's back button asks the layer to close. */
  onCloseRequest?: () => void;
  /** For web pages only. */
  appendToId?: string;
  /** Draws the children where they stand. */
  bypass?: boolean;
  children?: ReactNode;
};

const useHasHost = (): boolean => {
  try {
    // oxlint-disable-next-line react-hooks/rules-of-hooks -- it throws at its first step or never
    usePortal();
    return true;
  } catch {
    return false; // that is how the library says that no provider stands above
  }
};

const useCloseRequest = (isOpen: boolean, onCloseRequest?: () => void) => {
  const close = useEffectEvent(() => onCloseRequest?.());
  const isListening = isOpen && onCloseRequest !== undefined;
  useEffect(() => {
    if (!isListening) return undefined;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      close();
      return true;
    });
    return () => subscription.remove();
  }, [isListening]);
};

/** Draws its children above the screen; without a host for them in place, in front of the rest. */
export const Portal = ({ visible, elevation = 1, onCloseRequest, bypass = false, children }: PortalProps) => {
  const id = useId();
  const hasHost = useHasHost();
  useCloseRequest(visible, onCloseRequest);
  if (!visible) return null;
  if (bypass) return children;
  const layer = (
    <View key={id} pointerEvents="box-none" style={[StyleSheet.absoluteFill, { zIndex: elevation }]}>
      {children}
    </View>
  );
  return hasHost ? <HostedPortal hostName="root">{layer}</HostedPortal> : layer;
};
