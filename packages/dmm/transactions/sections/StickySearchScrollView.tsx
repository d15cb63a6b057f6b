import { type ComponentRef, createContext, type ReactNode, type Ref, use } from 'react';
import { ScrollView, type ScrollViewProps, View } from 'react-native';

interface Headers {
  /** Scrolls away. */
  header: ReactNode;
  /** Stays at the top. */
  search: ReactNode;
  /** Told its height. */
  onHeaderLayout?: (height: number) => void;
}

export const HeadersContext = createContext<Headers>({ header: null, search: null });

const SEARCH = [1];

/** Puts two headers before a list's rows. The second stays at the top, with all that the customer has written in it. */
export const StickySearchScrollView = ({ children, ...props }: ScrollViewProps & { ref?: Ref<ComponentRef<typeof ScrollView>> }) => {
  const { header, search, onHeaderLayout } = use(HeadersContext);
  return (
    <ScrollView {...props} stickyHeaderIndices={SEARCH}>
      <View onLayout={({ nativeEvent }) => onHeaderLayout?.(nativeEvent.layout.height)}>{header}</View>
      <View>{search}</View>
      {children}
    </ScrollView>
  );
};
