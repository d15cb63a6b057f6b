import { useCloseRequest, useScreenDimensions } from '@component-factory/base';
import { Overlay } from '@component-factory/components';
import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { type ColorValue, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { useDesignSystemTheme } from '#screen-kit/brand/index.ts';
import { DialogView } from '#screen-kit/layers/index.ts';
import { useSheet } from './useSheet.ts';

export type BottomSheetHandle = {
  open: () => void;
  /** Moves the sheet, upwards below zero; 0 closes it. */
  scrollTo: (destination: number) => void;
};

export type BottomSheetProps = {
  /** How much of it is seen when it is open. */
  height?: number;
  header?: ReactNode;
  children?: ReactNode;
  backgroundColor?: ColorValue;
  /** Can be pulled up to the whole screen. */
  expandable?: boolean;
  /** It has gone. */
  onClose?: () => void;
  ref?: Ref<BottomSheetHandle>;
};

const ELEVATION = 9999;

/** A sheet that its owner opens, over all that stands in the same place. */
export const BottomSheet = ({
  height = 0,
  header,
  children,
  backgroundColor = 'white',
  expandable = false,
  onClose,
  ref,
}: BottomSheetProps) => {
  const screen = useScreenDimensions();
  const { xSmall: radius } = useDesignSystemTheme().borderRadius;
  const { isShown, scrollTo, translation, pan } = useSheet({ height, expandable, onClose });
  const open = () => scrollTo(-height);
  const close = () => scrollTo(0);
  useImperativeHandle(ref, () => ({ open, scrollTo }));
  useCloseRequest({ isOpen: isShown, elevation: ELEVATION, onCloseRequest: close });

  const place = useAnimatedStyle(() => ({ transform: [{ translateY: translation.value }] }));
  const fade = useAnimatedStyle(() => ({ opacity: interpolate(translation.value, [-height, 0], [1, 0], Extrapolation.CLAMP) }));

  if (!isShown) return null;
  return (
    <DialogView style={styles.layer}>
      <Animated.View style={[StyleSheet.absoluteFill, fade]}>
        <Overlay zIndex={0} onPress={close} />
      </Animated.View>
      <Animated.View
        onAccessibilityEscape={close}
        style={[styles.sheet, { height: screen.height, backgroundColor, borderTopLeftRadius: radius, borderTopRightRadius: radius }, place]}
      >
        {/* Around the sheet it would stay behind when that moves, and Android finds no buttons outside of it. */}
        <GestureDetector gesture={pan}>
          <View style={styles.content}>
            {header}
            {children}
          </View>
        </GestureDetector>
      </Animated.View>
    </DialogView>
  );
};

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: ELEVATION, overflow: 'hidden' },
  sheet: { position: 'absolute', top: '100%', width: '100%', zIndex: 999, overflow: 'hidden' },
  content: { flex: 1 },
});
