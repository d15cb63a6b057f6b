import { absoluteFillStyle, Box, type Dialog, holdStill, Portal } from '@component-factory/base';
import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { Overlay, type OverlayProps } from '#overlay/index.ts';
import { DrawerProvider } from './DrawerContext.ts';
import { DrawerFrameContext, type DrawerStatus } from './DrawerFrame.ts';
import { type DrawerPosition, SIDES } from './sides.ts';
import { useDrawerMotion } from './useDrawerMotion.ts';

export type DrawerHandle = { hide: () => void };

export type DrawerCoreProps = {
  visible?: boolean;
  /** How far it reaches into the screen; without one it waits outside. */
  size?: number;
  position?: DrawerPosition;
  zIndex?: number;
  /** Lies behind the drawer and fades with it. */
  overlay?: OverlayProps;
  /** How a screen reader meets it. */
  dialog?: Dialog;
  onStatusChange?: (status: DrawerStatus) => void;
  /** Called for the system's back button, which otherwise hides the drawer. */
  onCloseRequest?: () => void;
  ref?: Ref<DrawerHandle>;
  children?: ReactNode;
};

const DIALOG: Dialog = {};

/** The frame that brings a drawer in from an edge of the screen, and away. */
export const DrawerCore = ({
  visible = false,
  size = 0,
  position = 'bottom',
  zIndex = 9999,
  overlay,
  dialog = DIALOG,
  onStatusChange,
  onCloseRequest,
  ref,
  children,
}: DrawerCoreProps) => {
  const { frame, veil, hide, isShown, isLeaving, isStill } = useDrawerMotion({ visible, size, onStatusChange });
  useImperativeHandle(ref, () => ({ hide }), [hide]);
  const { axis, inwards, outside } = SIDES[position];
  const way = frame.reach.to([0, 1], [0, inwards]);
  const closeByButton = onCloseRequest ?? hide;
  return (
    <Portal
      visible={isShown || veil.signal}
      elevation={zIndex}
      dialog={dialog}
      isLeaving={isLeaving}
      onCloseRequest={visible && isShown ? closeByButton : undefined}
    >
      <Box ref={holdStill} styles={{ ...absoluteFillStyle, overflow: 'hidden' }} pointerEvents={isLeaving ? 'none' : 'box-none'}>
        {overlay && (
          <Box.Animated styles={absoluteFillStyle} style={{ opacity: veil.source }}>
            <Overlay zIndex={0} {...overlay} />
          </Box.Animated>
        )}
        <Box.Animated
          styles={{ position: 'absolute', ...outside }}
          style={{ opacity: isStill ? veil.source : 1, transform: [{ [axis]: way }] }}
        >
          <DrawerFrameContext value={frame}>
            <DrawerProvider value={{ visible: isShown }}>{children}</DrawerProvider>
          </DrawerFrameContext>
        </Box.Animated>
      </Box>
    </Portal>
  );
};
