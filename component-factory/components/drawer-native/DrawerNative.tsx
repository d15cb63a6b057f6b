import BottomSheet from '@gorhom/bottom-sheet';
import {
  absoluteFillStyle,
  Box,
  type Dialog,
  holdStill,
  Portal,
  useDevice,
  useSafeAreaInsets,
  useScreenDimensions,
  useThrottledCallback,
  withTheme,
  type WithTheme,
} from '@component-factory/base';
import { type ReactNode, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { type DrawerSizes, restingSizes } from './restingSizes.ts';
import { SheetContent } from './SheetContent.tsx';
import { SheetContext } from './SheetContext.ts';
import { SheetBackdrop, SheetBackground, SheetFooter, SheetHandle } from './SheetParts.tsx';
import { type DrawerEvents, useSheet } from './useSheet.ts';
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
/** When the screen is turned, the sheet can be put anywhere but at 0. */
const GAP = StyleSheet.hairlineWidth;
const DIALOG: Dialog = {};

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
  const { top } = useSafeAreaInsets();
  const { sizes, highest, openIndex } = restingSizes(wanted, useScreenDimensions().height - top - GAP);
  const { sheet, events, phase, opacity, isStill, close } = useSheet({ visible, openIndex, onChange, onClose });
  const radius = drawer.borderRadius[drawer.defaults.borderRadius[useDevice().deviceFamily]];

  const [footerHeight, setFooterHeight] = useState(0);
  const reportDrag = useThrottledCallback((size: number) => onDrag?.(size));
  const context = useMemo(
    () => ({ header, footer, footerHeight, setFooterHeight, openIndex, isDismissible, isStill, close, onDrag: reportDrag }),
    [header, footer, footerHeight, openIndex, isDismissible, isStill, close, reportDrag],
  );

  return (
    <Portal
      visible={phase !== 'EXITED'}
      bypass={!usePortal}
      elevation={zIndex}
      dialog={dialog}
      isLeaving={phase === 'EXITING'}
      onCloseRequest={isDismissible && phase !== 'EXITING' ? close : undefined}
    >
      <SheetContext value={context}>
        <Box.Animated
          ref={holdStill}
          pointerEvents={phase === 'EXITING' ? 'none' : 'box-none'}
          styles={absoluteFillStyle}
          style={{ opacity }}
        >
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
            accessibilityRole={null}
            accessibilityLabel={null}
            backgroundStyle={{ backgroundColor: drawer.defaults.backgroundColor, borderRadius: radius }}
            backgroundComponent={SheetBackground}
            backdropComponent={useBackdrop ? SheetBackdrop : undefined}
            handleComponent={SheetHandle}
            footerComponent={footer ? SheetFooter : undefined}
            {...events}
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
