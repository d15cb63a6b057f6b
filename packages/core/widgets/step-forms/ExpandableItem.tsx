import { Box, toBinary } from '@component-factory/base';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

type ExpandableItemProps = {
  isExpanded: boolean;
  /** A press on the closed step. */
  onPress?: () => void;
  /** What the closed step shows. */
  smallVersion: ReactNode;
  /** What the open one shows. It stays mounted while the step is closed. */
  detailVersion: ReactNode;
  disable?: boolean;
};

const MIN_HEIGHT = 65;

/** A card that opens from its header to its whole content. */
export const ExpandableItem = ({ isExpanded, onPress, smallVersion, detailVersion, disable = false }: ExpandableItemProps) => {
  const [isContentShown, showContent] = useState(isExpanded);
  if (isExpanded && !isContentShown) showContent(true);

  const share = useSharedValue<number>(toBinary(isExpanded));
  const height = useSharedValue(MIN_HEIGHT);
  useEffect(() => {
    const rest = (finished = false) => {
      'worklet';
      if (finished && !isExpanded) scheduleOnRN(showContent, false);
    };
    share.set(withTiming(toBinary(isExpanded), {}, rest));
  }, [isExpanded, share]);
  // Once open, its height is that of the content, whatever that becomes.
  const frame = useAnimatedStyle(() => ({
    height: share.value === 1 ? 'auto' : interpolate(share.value, [0, 1], [MIN_HEIGHT, height.value]),
  }));
  const comes = useAnimatedStyle(() => ({ opacity: share.value }));
  const goes = useAnimatedStyle(() => ({ opacity: 1 - share.value }));

  return (
    <Box sx={{ flexDirection: 'column', br: 'xxxSmall', mb: 's6', bg: 'color_01.50' }} styles={{ overflow: 'hidden' }}>
      <Animated.View style={[styles.frame, frame]}>
        <Animated.View aria-hidden={!isExpanded} style={[!isExpanded && styles.untouchable, !isContentShown && styles.away, comes]}>
          <View onLayout={({ nativeEvent }) => nativeEvent.layout.height && height.set(nativeEvent.layout.height)}>{detailVersion}</View>
        </Animated.View>
        <Animated.View aria-hidden={isExpanded} style={[styles.header, isExpanded && styles.untouchable, goes]}>
          <Box
            onPress={isExpanded ? undefined : onPress}
            disabled={disable}
            accessibility={{ accessibilityRole: 'button', accessibilityState: { disabled: disable, expanded: isExpanded } }}
            styles={{ width: '100%', minHeight: MIN_HEIGHT, flexDirection: 'column' }}
          >
            {smallVersion}
          </Box>
        </Animated.View>
      </Animated.View>
    </Box>
  );
};

const styles = StyleSheet.create({
  frame: { minHeight: MIN_HEIGHT, overflow: 'hidden' },
  header: { position: 'absolute', top: 0, width: '100%' },
  untouchable: { pointerEvents: 'none' },
  away: { display: 'none' },
});
