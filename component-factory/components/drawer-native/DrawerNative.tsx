import BottomSheet from '@gorhom/bottom-sheet';
import {
  absoluteFillStyle,
  Box,
  type Dialog,
  Portal,
  useDevice,
  useHandler,
  useSafeAreaInsets,
  useScreenDimensions,
  useSpringValue,
  useThrottledCallback,
  withTheme,
  type WithTheme,
} from '@component-factory/base';
import { type ComponentRef, type ReactNode, useEffect, useEffectEvent, useMemo, useRef } from 'react';
import { Keyboard } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { type DrawerSizes, restingSizes } from './restingSizes.ts';
import { SheetContent } from './SheetContent.tsx';
import { SheetContext } from './SheetContext.ts';
import { SheetBackdrop, SheetFooter, SheetHandle } from './SheetParts.tsx';
import { type DrawerEvents, useDrawerPhase } from './useDrawerPhase.ts';
import { useSheetGestures } from './useSheetGestures.ts';

export type DrawerNativeProps = DrawerSizes &
  DrawerEvents & {
    visible?: boolean;
    /** Stays above the content, on the part that the drawer is pulled by. */
    header?: ReactNode;
    /** Stays at the bottom of the screen. */
    footer?: ReactNode;
    /** Off for content that scrolls by itself or never needs to; the drawer is then pulled by its handle alone. */
    useScrollView?: boolean;
    /** Off to draw it where it stands. */
    usePortal?: boolean;
    useBackdrop?: boolean;
    /** Whether the customer can close it. */
    isDismissible?: boolean;
    zIndex?: number;
    /** How a screen reader meets it. */
    dialog?: Dialog;
    /** Told its height while the finger moves it. */
    onDrag?: (size: number) => void;
    children?: ReactNode;
  };

const SPRING = { mass: 1, damping: 24, stiffness: 200 };
const DIALOG: Dialog = {};
const FADE = { duration: 280, essential: true };

const Drawer = ({
  theme: { drawer },
  visible = false,
  header,
  footer,
  useScrollView = true,
  usePortal = true,
  useBackdrop = true,
  isDismissible = true,
  zIndex = 1,
  dialog = DIALOG,
  onChange,
  onClose,
  onDrag,
  children,
  ...wanted
}: DrawerNativeProps & { theme: WithTheme<'drawer'> }) => {
  const sheet = useRef<ComponentRef<typeof BottomSheet>>(null);
  const hasAppeared = useRef(false);
  const [phase, setPhase] = useDrawerPhase(visible, { onChange, onClose });
  const isStill = useReducedMotion();
  const opacity = useSpringValue(0, { config: FADE });
  const { top } = useSafeAreaInsets();
  const { sizes, highest, openIndex } = restingSizes(wanted, useScreenDimensions().height - top);
  const radius = drawer.borderRadius[drawer.defaults.borderRadius[useDevice().deviceFamily]];

  const exit = () => {
    setPhase((latest) => (latest === 'EXITING' ? 'EXITED' : latest)); // it may have been caught meanwhile
  };
  const close = useHandler(() => {
    setPhase((latest) => (latest === 'EXITED' || !hasAppeared.current ? 'EXITED' : 'EXITING'));
    if (isStill) void opacity.start({ to: 0, onRest: exit });
    else sheet.current?.close();
  });
  const stay = useHandler(() => {
    setPhase('ENTERED');
    void opacity.start(1);
  });
  const comeBack = useHandler(() => {
    if (phase === 'ENTERED') sheet.current?.snapToIndex(openIndex);
  });
  const open = () => {
    setPhase((latest) => (latest === 'EXITING' ? 'ENTERED' : 'ENTERING'));
    void opacity.start(1);
    sheet.current?.snapToIndex(openIndex);
  };

  const follow = useEffectEvent(() => (visible ? open() : close()));
  useEffect(() => follow(), [visible]);
  useEffect(() => {
    if (phase === 'EXITING') Keyboard.dismiss();
    if (phase === 'EXITED') hasAppeared.current = false;
  }, [phase]);

  const reportDrag = useThrottledCallback((size: number) => onDrag?.(size));
  const context = useMemo(
    () => ({ header, footer, isDismissible, isStill, close, comeBack, onGrab: stay, onDrag: reportDrag }),
    [header, footer, isDismissible, isStill, close, comeBack, stay, reportDrag],
  );

  return (
    <Portal
      visible={phase !== 'EXITED'}
      bypass={!usePortal}
      elevation={zIndex}
      dialog={dialog}
      onCloseRequest={isDismissible && phase !== 'EXITING' ? close : undefined}
    >
      <SheetContext value={context}>
        <Box.Animated pointerEvents="box-none" styles={absoluteFillStyle} style={{ opacity: isStill ? opacity : 1 }}>
          <BottomSheet
            ref={sheet}
            index={openIndex}
            snapPoints={sizes}
            enableDynamicSizing={!wanted.defaultSize}
            maxDynamicContentSize={highest}
            topInset={top}
            enablePanDownToClose={isDismissible}
            enableContentPanningGesture={useScrollView}
            animationConfigs={SPRING}
            gestureEventsHandlersHook={useSheetGestures}
            keyboardBehavior="fillParent"
            enableBlurKeyboardOnGesture
            accessible={false}
            backgroundStyle={{ backgroundColor: drawer.defaults.backgroundColor, borderRadius: radius }}
            backdropComponent={useBackdrop ? SheetBackdrop : undefined}
            handleComponent={SheetHandle}
            footerComponent={footer ? SheetFooter : undefined}
            onAnimate={(_from, to) => {
              hasAppeared.current = true;
              if (to === -1) setPhase('EXITING');
            }}
            onChange={(index) => {
              hasAppeared.current = true;
              if (index >= 0) setPhase('ENTERED');
            }}
            onClose={exit}
          >
            <SheetContent scrolls={useScrollView}>{children}</SheetContent>
          </BottomSheet>
        </Box.Animated>
      </SheetContext>
    </Portal>
  );
};

/** A drawer from the bottom of the screen that the customer pulls to one of several sizes, or away. */
export const DrawerNative = withTheme('drawer')(Drawer);
