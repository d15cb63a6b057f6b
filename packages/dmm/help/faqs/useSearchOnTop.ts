import { Platform } from '@component-factory/base';
import { useKeyboardListener } from '@vantor/core/screen-kit';
import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { type SharedValue, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

/** While the customer writes, what stands above the search makes room for what it finds. */
export const useSearchOnTop = (scrollY: SharedValue<number>) => {
  const upperHeight = useSharedValue(0);
  const translationY = useSharedValue(0);
  const [isWriting, setIsWriting] = useState(false);

  const show = () => {
    translationY.set(withTiming(scrollY.get() - upperHeight.get()));
    setIsWriting(true);
  };
  const hide = () => {
    translationY.set(withTiming(0));
    setIsWriting(false);
  };
  useKeyboardListener(
    Platform.is('android') ? { keyboardDidShow: show, keyboardDidHide: hide } : { keyboardWillShow: show, keyboardWillHide: hide },
  );
  return {
    isWriting,
    measureUpper: ({ nativeEvent }: LayoutChangeEvent) => upperHeight.set(nativeEvent.layout.height),
    shift: useAnimatedStyle(() => ({ transform: [{ translateY: translationY.get() }] })),
  };
};
