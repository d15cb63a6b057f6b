import { useFieldInSight } from '@component-factory/components';
import { type ComponentRef, type ReactNode, useRef } from 'react';
import { ScrollView, View } from 'react-native';

/** Holds a drawer's fields above its button. Where the keyboard leaves little room, it scrolls to the one in use. */
export const DrawerScroller = ({ children }: { children: ReactNode }) => {
  const area = useRef<ComponentRef<typeof View>>(null);
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const offset = useRef(0);
  const { look, onFocus } = useFieldInSight(area, (covered) => {
    if (covered > 0) scroller.current?.scrollTo({ y: offset.current + covered, animated: false });
  });
  return (
    <View ref={area} onLayout={look} onFocus={onFocus} style={{ flexShrink: 1 }}>
      <ScrollView
        ref={scroller}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => (offset.current = nativeEvent.contentOffset.y)}
      >
        {children}
      </ScrollView>
    </View>
  );
};
