import { Portal as HostedPortal, usePortal } from '@gorhom/portal';
import { type ReactNode, use, useId } from 'react';
import { LayerContext } from './LayerContext.ts';
import { LayerView } from './LayerView.tsx';
import { useCloseRequest } from './useCloseRequest.ts';
import type { Dialog } from './useDialogFocus.ts';

export type PortalProps = {
  visible: boolean;
  /** Higher layers lie above lower ones; a layer opened from within another lies above that one. */
  elevation?: number;
  /** Called when the system's back button asks the topmost layer to close. */
  onCloseRequest?: () => void;
  /** A screen reader meets the layer as a dialog. */
  dialog?: Dialog;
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

/**
 * Draws its children above the screen; without a host for them in place, in front of the rest.
 * They see the host's contexts, not those around the portal: provide again inside what they need.
 */
export const Portal = ({ visible, elevation: rise = 1, onCloseRequest, dialog, bypass = false, children }: PortalProps) => {
  const id = useId();
  const hasHost = useHasHost();
  const elevation = use(LayerContext).elevation + rise;
  useCloseRequest({ isOpen: visible, elevation, onCloseRequest });
  if (!visible) return null;
  if (bypass) return children;
  const layer = (
    <LayerView key={id} elevation={elevation} dialog={dialog} onCloseRequest={onCloseRequest}>
      {children}
    </LayerView>
  );
  return hasHost ? <HostedPortal hostName="root">{layer}</HostedPortal> : layer;
};
