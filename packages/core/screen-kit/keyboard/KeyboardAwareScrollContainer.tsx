import { Platform } from '@component-factory/base';
import type { ComponentRef, ReactNode, Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView, type KeyboardAwareScrollViewRef } from 'react-native-keyboard-controller';

type KeyboardAwareScrollContainerProps = {
  /** Further room for the keyboard of an iPhone. */
  offsetkeyboardIOS?: number;
  ref?: Ref<ComponentRef<typeof ScrollView>>;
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
export const KeyboardAwareScrollContainer = ({ offsetkeyboardIOS, ref, children }: KeyboardAwareScrollContainerProps) =>
  Platform.is('ios') ? (
    <KeyboardAwareScrollView
      {...SCROLLING}
      ref={ref as Ref<KeyboardAwareScrollViewRef>}
      bottomOffset={GAP}
      extraKeyboardSpace={offsetkeyboardIOS}
    >
      {children}
    </KeyboardAwareScrollView>
  ) : (
    <ScrollView {...SCROLLING} ref={ref}>
      {children}
    </ScrollView>
  );
