import { Platform } from '@component-factory/base';
import type { ReactNode } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

type KeyboardAwareScrollContainerProps = {
  /** Further room for the keyboard of an iPhone. */
  offsetkeyboardIOS?: number;
  children?: ReactNode;
};

/** Between the caret and the keyboard, so that the whole field is seen. */
const GAP = 25;
const SCROLLING: ScrollViewProps = {
  contentContainerStyle: { flexGrow: 1 },
  keyboardShouldPersistTaps: 'handled',
  keyboardDismissMode: 'interactive',
  scrollIndicatorInsets: { right: 1 },
};

/** The body of a form. A field that the keyboard would cover moves above it; on Android the whole window does. */
export const KeyboardAwareScrollContainer = ({ offsetkeyboardIOS, children }: KeyboardAwareScrollContainerProps) =>
  Platform.is('ios') ? (
    <KeyboardAwareScrollView {...SCROLLING} bottomOffset={GAP} extraKeyboardSpace={offsetkeyboardIOS}>
      {children}
    </KeyboardAwareScrollView>
  ) : (
    <ScrollView {...SCROLLING}>{children}</ScrollView>
  );
