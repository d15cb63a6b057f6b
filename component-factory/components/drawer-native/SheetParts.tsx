/*
 * The pieces that the sheet library draws around the content: handle, footer, background and
 * backdrop. The library calls them with props of its own, so what the drawer's owner has passed
 * reaches them through the sheet's context. The footer also writes back to it: its measured height
 * becomes the room that the content leaves at its end.
 */
import {
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  BottomSheetFooter,
  type BottomSheetFooterProps,
} from '@gorhom/bottom-sheet';
import { Box, useSafeAreaInsets, withTheme, type WithTheme } from '@component-factory/base';
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { Overlay } from '#overlay/index.ts';
import { useSheetContext } from './SheetContext.ts';

type Themed = { theme: WithTheme<'drawer'> };

/**
 * The header is part of the handle, so a pull on it moves the drawer even when the content
 * doesn't.
 */
const HandleStrip = ({ theme: { drawer } }: Themed) => {
  const { header } = useSheetContext();
  const Glyph = drawer.DrawerNative.drawerHandleIcon;
  return (
    <Box styles={{ flexDirection: 'column', width: '100%' }}>
      <Box styles={{ height: drawer.defaults.handleHeight, alignItems: 'center', justifyContent: 'center' }}>
        <Glyph />
      </Box>
      {header}
    </Box>
  );
};
/** The strip the drawer is pulled by, with the header. */
export const SheetHandle = withTheme('drawer')(HandleStrip);

/**
 * The library's props are passed on whole, as `BottomSheetFooter` needs them to place itself. The
 * padding for the bottom inset lies inside the measured box and so counts towards the reported
 * height.
 */
const Footer = ({ theme: { drawer }, ...sheet }: BottomSheetFooterProps & Themed) => {
  const { bottom: paddingBottom } = useSafeAreaInsets();
  const { footer, setFooterHeight } = useSheetContext();
  return (
    <BottomSheetFooter {...sheet}>
      <Box sx={{ bg: drawer.defaults.backgroundColor }} style={{ paddingBottom }} onLayoutChanged={({ height }) => setFooterHeight(height)}>
        {footer}
      </Box>
    </BottomSheetFooter>
  );
};
export const SheetFooter = withTheme('drawer')(Footer);

/** The library's own presents itself as a slider. */
export const SheetBackground = ({ style }: BottomSheetBackgroundProps) => <Animated.View style={style} />;

/** Fades with the way from the lowest size to the bottom. */
export const SheetBackdrop = ({ animatedIndex, style }: BottomSheetBackdropProps) => {
  const { close, isDismissible } = useSheetContext();
  // Index -1 is closed and 0 the lowest size: halfway, at -0.5, the opacity is 0.5. Clamping keeps
  // it at 1 for higher sizes.
  const fade = useAnimatedStyle(() => ({ opacity: interpolate(animatedIndex.get(), [-1, 0], [0, 1], Extrapolation.CLAMP) }));
  return (
    <Animated.View style={[style, fade]}>
      <Overlay zIndex={0} onPress={() => isDismissible && close()} />
    </Animated.View>
  );
};
