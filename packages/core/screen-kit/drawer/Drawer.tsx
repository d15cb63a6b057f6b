import { type Dialog, Platform, SAFE_AREA, useSafeAreaInsets, useScreenDimensions } from '@component-factory/base';
import {
  Drawer as CardDrawer,
  type DrawerDrag,
  type DrawerProps as CardDrawerProps,
  type OverlayProps,
} from '@component-factory/components';
import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { Keyboard } from 'react-native';
import { DrawerContent } from './DrawerContent.tsx';
import { useBaseline } from './useBaseline.ts';

export type DrawerHandle = {
  show: () => void;
  hide: () => void;
  /** As it was last drawn. */
  isVisible: () => boolean;
};

type Backdrop = Omit<OverlayProps, 'onPress'> & { onPress?: () => void };

export type DrawerProps = Pick<CardDrawerProps, 'borderRadius' | 'zIndex'> & {
  /** Each change shows or hides the drawer; between changes its handle and the customer do. */
  visible?: boolean;
  /** Of the content; without it the content decides. */
  height?: number;
  maxHeight?: number;
  /** Blurred unless it says otherwise. Its own `onPress` takes the place of hiding the drawer. */
  overlayProps?: Backdrop;
  /** Lifts the drawer off the bottom edge; true lifts it above the host's bottom bar. */
  bottomSafeArea?: number | boolean;
  /** A field of its own takes over the keyboard of one below. */
  keepsKeyboard?: boolean;
  /** How a screen reader meets it. */
  dialog?: Dialog;
  /** The customer left it by the backdrop or the system's back button. */
  onPressOverlay?: () => void;
  /** The customer pulled it down. */
  onEndDrag?: () => void;
  onCollapsing?: () => void;
  /** It has gone. */
  onCloseEnd?: () => void;
  ref?: Ref<DrawerHandle>;
  children?: ReactNode;
};

const BLURRED: Backdrop = { blur: true };
/** Newer Android phones draw their navigation bar over the app without telling its height. */
const NAVIGATION_BAR = Platform.is('android') ? SAFE_AREA : 0;

/** Whether the drawer is wanted: the last word is its owner's, its handle's or the customer's. */
const useVisibility = (visible: boolean) => {
  const [known, setKnown] = useState(visible);
  const [isVisible, setIsVisible] = useState(visible);
  if (visible !== known) {
    setKnown(visible);
    setIsVisible(visible);
  }
  return [isVisible, setIsVisible] as const;
};

/** The panel that comes up from the bottom of a screen. */
export const Drawer = ({
  visible = false,
  height,
  maxHeight = Infinity,
  overlayProps = BLURRED,
  bottomSafeArea = false,
  keepsKeyboard = false,
  onPressOverlay,
  onEndDrag,
  onCollapsing,
  onCloseEnd,
  ref,
  children,
  ...shared
}: DrawerProps) => {
  const [isVisible, setIsVisible] = useVisibility(visible);
  const show = () => {
    if (!isVisible && !keepsKeyboard) Keyboard.dismiss(); // that of a field below would leave the drawer little room
    setIsVisible(true);
  };
  const hide = () => setIsVisible(false);
  useImperativeHandle(ref, () => ({ show, hide, isVisible: () => isVisible }));

  const baseline = useBaseline(bottomSafeArea);
  const screen = useScreenDimensions();
  const { bottom } = useSafeAreaInsets();
  const [handleHeight, setHandleHeight] = useState(0);
  const room = screen.height - SAFE_AREA - baseline - handleHeight;

  const overlay = {
    onPress: () => {
      hide();
      onPressOverlay?.();
    },
    ...overlayProps,
    visible: true,
  };
  const leave = () => {
    hide();
    onEndDrag?.();
  };
  return (
    <CardDrawer
      {...shared}
      handle="bar"
      visible={isVisible}
      size={height && height + handleHeight}
      baseline={baseline}
      overlay={overlay}
      onCloseRequest={overlay.onPress}
      onPress={overlay.onPress}
      onDrag={({ size, offset }: DrawerDrag) => (size < Math.round((size + offset) / 2) ? leave : undefined)}
      onStatusChange={(status) => {
        if (status === 'collapsing') onCollapsing?.();
        if (status === 'closed') onCloseEnd?.();
      }}
    >
      <DrawerContent
        height={height}
        maxHeight={Math.min(maxHeight, room)}
        paddingBottom={bottom + NAVIGATION_BAR}
        onLayout={({ nativeEvent }) => setHandleHeight(nativeEvent.layout.y)}
      >
        {children}
      </DrawerContent>
    </CardDrawer>
  );
};
