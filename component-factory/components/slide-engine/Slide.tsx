/*
 * Draws one slide of a row and decides when its content is built. The content is made once the
 * slide is near, fades in if the row is lazy, and is wrapped for presses if a handler is given.
 * The result goes into a plain view, or into an animated one that follows the row's offset when a
 * motion is passed.
 */
import { type SpringValue, UNREACHABLE } from '@component-factory/base';
import { type ReactNode, useMemo, useState } from 'react';
import { type LayoutChangeEvent, Pressable, StyleSheet, View, type ViewProps } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { MountOpacity } from '#mount-opacity/index.ts';
import { type Interpolators, slideLook, type SlideRange } from './row.ts';
import type { ReactSlipAndSlideProps } from './types.ts';

const FILL = { flexDirection: 'column', width: '100%' } as const;

type Motion = { range: SlideRange; ring: number; interpolators?: Interpolators; OffsetX: SpringValue };

const MovingView = ({ range, ring, interpolators, OffsetX: { source }, style, ...props }: ViewProps & Motion) => {
  const look = useAnimatedStyle(() => {
    // Reading the spring here makes the style follow each change of the offset without a React
    // redraw.
    const { translateX, opacity, scale } = slideLook(range, ring, interpolators ?? {}, Number(source.value));
    return { opacity, transform: [{ translateX }, { scale }] };
  });
  return <Animated.View {...props} style={[style, look]} />;
};

type SlideProps<T> = Pick<ReactSlipAndSlideProps<T>, 'renderItem'> & {
  item: T;
  index: number;
  size: { width?: number; height?: number };
  /** Only where slides move by themselves. */
  motion?: Motion;
  isInView: boolean;
  /** One that is far away is drawn when it comes near. */
  isLazy: boolean;
  isNear: boolean;
  onPress?: (index: number) => void;
  onMeasure: (index: number, width: number) => void;
};

export const Slide = <T,>({ item, index, renderItem, size, motion, isInView, isLazy, isNear, onPress, onMeasure }: SlideProps<T>) => {
  const [isDrawn, draw] = useState(isNear);
  // Set while drawing, so React draws again at once with the content. It is never set back: a
  // slide that has been near keeps its content when it is far away again.
  if (isNear && !isDrawn) draw(true);
  const drawn = useMemo<ReactNode>(() => isDrawn && renderItem({ item, index }), [isDrawn, renderItem, item, index]);
  const content = isLazy && isDrawn ? <MountOpacity styles={FILL}>{drawn}</MountOpacity> : drawn;

  // Only a slide without a given width reports its own. `UNREACHABLE` is spread last, so its props
  // win over those above.
  const props = {
    style: [styles.slide, size],
    onLayout: size.width === undefined ? ({ nativeEvent }: LayoutChangeEvent) => onMeasure(index, nativeEvent.layout.width) : undefined,
    children: onPress ? (
      <Pressable accessible={false} tabIndex={-1} onPress={() => onPress(index)}>
        {content}
      </Pressable>
    ) : (
      content
    ),
    ...(!isInView && UNREACHABLE),
  };
  return motion ? <MovingView {...motion} {...props} /> : <View {...props} />;
};

/**
 * Slides must keep their widths, or they would no longer match the offsets computed from them.
 */
const styles = StyleSheet.create({ slide: { flexShrink: 0, justifyContent: 'center' } });
