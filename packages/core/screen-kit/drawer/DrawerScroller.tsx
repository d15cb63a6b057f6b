import { useFieldInSight } from '@component-factory/components';
import { type ComponentRef, type ReactNode, useRef } from 'react';
import { type FocusEvent, ScrollView, StyleSheet, View } from 'react-native';

/** Holds a drawer's fields. Where the keyboard leaves little room, it scrolls to the one in use. */
export const DrawerScroller = ({ children }: { children: ReactNode }) => {
  const area = useRef<ComponentRef<typeof View>>(null);
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const offset = useRef(0);
  const { look, onFocus } = useFieldInSight(area, (covered) => {
    if (covered > 0) scroller.current?.scrollTo({ y: offset.current + covered, animated: false });
  });
  const takeFocus = (event: FocusEvent) => {
    onFocus(event);
    event.preventDefault(); // the drawer would move up, too: it looks before a phone has scrolled
  };
  return (
    <View ref={area} onLayout={look} onFocus={takeFocus} style={styles.area}>
      <ScrollView
        ref={scroller}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => (offset.current = nativeEvent.contentOffset.y)}
        contentContainerStyle={styles.content}
      >
        {children}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({ area: { flexGrow: 1, flexShrink: 1 }, content: { flexGrow: 1 } });
