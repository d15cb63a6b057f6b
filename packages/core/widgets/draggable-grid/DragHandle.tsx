import { createContext, type ReactNode, use } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { GestureDetector, type PanGesture } from 'react-native-gesture-handler';
import type { SharedValue } from 'react-native-reanimated';

interface ListItem {
  gesture: PanGesture;
  id: string;
  /** The key of the item that is held; empty while none is. */
  heldId: SharedValue<string>;
}

export const ListItemContext = createContext({} as ListItem);

/** For an item of a list, which shows by itself that it is held, or that another one is. */
export const useHeldItem = () => {
  const { id, heldId } = use(ListItemContext);
  return { id, heldId };
};

/** By which an item of a list is picked up. */
export const DragHandle = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <GestureDetector gesture={use(ListItemContext).gesture} touchAction="pan-y">
    <View collapsable={false} style={style}>
      {children}
    </View>
  </GestureDetector>
);
