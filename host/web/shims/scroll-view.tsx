import { useRef } from 'react';
import type { GestureResponderEvent, ScrollViewProps } from 'react-native';
import { ScrollView as WebScrollView } from 'react-native-web';

const offsetOf = ({ currentTarget }: GestureResponderEvent) => {
  const { scrollLeft: x, scrollTop: y } = currentTarget as unknown as HTMLElement;
  return { x, y };
};

/** react-native-web tells no end of a drag. */
export const ScrollView = ({ onScrollEndDrag, ...props }: ScrollViewProps) => {
  const start = useRef({ x: 0, y: 0 });
  if (!onScrollEndDrag) return <WebScrollView {...props} />;
  return (
    <WebScrollView
      {...props}
      onTouchStart={(event: GestureResponderEvent) => {
        start.current = offsetOf(event);
        props.onTouchStart?.(event);
      }}
      onTouchEnd={(event: GestureResponderEvent) => {
        props.onTouchEnd?.(event);
        const contentOffset = offsetOf(event);
        if (contentOffset.x !== start.current.x || contentOffset.y !== start.current.y)
          onScrollEndDrag({ nativeEvent: { contentOffset } } as never);
      }}
    />
  );
};
