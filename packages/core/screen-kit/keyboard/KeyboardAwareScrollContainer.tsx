import { Platform } from '@component-factory/base';
import { createContext, type ReactNode, use, useCallback, useRef } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

type KeyboardAwareScrollContainerProps = {
  /** The height of what stands on the keyboard of an iPhone. */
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

type Scroller = { scrollToEnd: () => void } | null;

const ShowEndContext = createContext(() => {});

/** Scrolls the form to its end, where the button is that the customer needs next. */
export const useShowEnd = () => use(ShowEndContext);

/** The body of a form. A field that the keyboard would cover moves above it; on Android the whole window does. */
export const KeyboardAwareScrollContainer = ({ offsetkeyboardIOS = 0, children }: KeyboardAwareScrollContainerProps) => {
  const scroller = useRef<Scroller>(null);
  const ref = useCallback((view: Scroller) => void (scroller.current = view), []);
  // The field that was just typed in is brought into view first.
  const showEnd = useCallback(() => void requestAnimationFrame(() => scroller.current?.scrollToEnd()), []);
  const form = <ShowEndContext value={showEnd}>{children}</ShowEndContext>;
  return Platform.is('ios') ? (
    <KeyboardAwareScrollView {...SCROLLING} ref={ref} bottomOffset={offsetkeyboardIOS + GAP}>
      {form}
    </KeyboardAwareScrollView>
  ) : (
    <ScrollView {...SCROLLING} ref={ref}>
      {form}
    </ScrollView>
  );
};
