import { Portal as HostedPortal } from '@gorhom/portal';
import { type ReactNode, use, useId } from 'react';
import { LayerContext } from './LayerContext.ts';
import { LayerView } from './LayerView.tsx';
import { useHasHost } from './place.ts';
import { useCloseRequest } from './useCloseRequest.ts';
import type { Dialog } from './useDialogFocus.ts';
import { useIsScreenInFront } from './useIsScreenInFront.ts';

export type PortalProps = {
  visible: boolean;
  /** Higher layers lie above lower ones; a layer opened from within another lies above that one. */
  elevation?: number;
  /** Called when the system's back button asks the topmost layer to close. */
  onCloseRequest?: () => void;
  /** A screen reader meets the layer as a dialog. The back button reaches nothing behind it. */
  dialog?: Dialog;
  /** On its way out: the second tap of a double tap is lost. */
  isLeaving?: boolean;
  /** For web pages only. */
  appendToId?: string;
  /** Draws the children where they stand. */
  bypass?: boolean;
  children?: ReactNode;
};

/**
 * Draws its children above the screen, for as long as that is in front; without a host for them in place, in front of the rest.
 * They see the host's contexts, not those around the portal: provide again inside what they need.
 */
export const Portal = ({ visible, elevation: rise = 1, onCloseRequest, dialog, isLeaving, bypass = false, children }: PortalProps) => {
  const id = useId();
  const hasHost = useHasHost();
  const elevation = use(LayerContext).elevation + rise;
  const [isInFront, askIsInFront] = useIsScreenInFront();
  const isClosable = onCloseRequest !== undefined || (dialog !== undefined && !isLeaving);
  useCloseRequest({ isOpen: visible && isInFront && isClosable, elevation, onCloseRequest });
  if (!visible) return null;
  if (bypass) return children;
  const layer = (
    <LayerView key={id} isHidden={!isInFront} {...{ elevation, dialog, askIsInFront, isLeaving, onCloseRequest }}>
      {children}
    </LayerView>
  );
  return hasHost ? <HostedPortal hostName="root">{layer}</HostedPortal> : layer;
};
