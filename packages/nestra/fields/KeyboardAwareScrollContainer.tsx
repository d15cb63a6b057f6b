import { Platform } from '@component-factory/base';
import type { ReactNode } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

type KeyboardAwareScrollContainerProps = {
  /** Further room for the keyboard of an iPhone. */
  offsetkeyboardIOS?: number;
  children?: ReactNode;
};

const SCROLLING: ScrollViewProps = {
  contentContainerStyle: { flexGrow: 1 },
  keyboardShouldPersistTaps: 'handled',
  keyboardDismissMode: 'interactive',
  scrollIndicatorInsets: { right: 1 },
};

/** The body of a form. A field that the keyboard would cover moves above it; on Android the whole window does. */
export const KeyboardAwareScrollContainer = ({ offsetkeyboardIOS, children }: KeyboardAwareScrollContainerProps) =>
  Platform.is('ios') ? (
    <KeyboardAwareScrollView {...SCROLLING} extraKeyboardSpace={offsetkeyboardIOS}>
      {children}
    </KeyboardAwareScrollView>
  ) : (
    <ScrollView {...SCROLLING}>{children}</ScrollView>
  );
