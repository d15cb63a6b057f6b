import { Platform } from '@component-factory/base';
import { useKeyboardListener } from '@vantor/core/screen-kit';
import { useSharedValue, withTiming } from 'react-native-reanimated';

/** From 0 to 1 when the keyboard opens. */
export const useKeyboardProgress = () => {
  const progress = useSharedValue(0);
  const show = () => progress.set(withTiming(1));
  const hide = () => progress.set(withTiming(0));
  useKeyboardListener(
    Platform.is('android') ? { keyboardDidShow: show, keyboardDidHide: hide } : { keyboardWillShow: show, keyboardWillHide: hide },
  );
  return progress;
};
