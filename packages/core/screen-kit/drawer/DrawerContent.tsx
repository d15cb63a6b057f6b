import { useFieldInSight } from '@component-factory/components';
import { type ComponentRef, type ReactNode, useRef, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';

type DrawerContentProps = {
  height?: number;
  maxHeight: number;
  paddingBottom: number;
  onLayout: (event: LayoutChangeEvent) => void;
  children?: ReactNode;
};

/** What a drawer holds. Where the keyboard leaves too little room for it, it moves up until the field in use is seen. */
export const DrawerContent = ({ height, maxHeight, paddingBottom, onLayout, children }: DrawerContentProps) => {
  const area = useRef<ComponentRef<typeof View>>(null);
  const [lift, setLift] = useState(0);
  const { look, onFocus } = useFieldInSight(area, (covered) => setLift((latest) => Math.max(0, latest + covered)));
  return (
    <View
      ref={area}
      onFocus={(event) => event.defaultPrevented || onFocus(event)}
      onLayout={(event) => {
        onLayout(event);
        look();
      }}
      style={[styles.area, lift > 0 && styles.clipped, { height, maxHeight, paddingBottom }]}
    >
      <View style={[styles.content, { transform: [{ translateY: -lift }] }]}>{children}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  area: { width: '100%' },
  clipped: { overflow: 'hidden' },
  content: { flexGrow: 1, flexShrink: 1 },
});
