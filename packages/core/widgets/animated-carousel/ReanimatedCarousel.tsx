import { Box, type StyleRecord, useHandler, useScreenDimensions } from '@component-factory/base';
import { CarouselNavigationDots, useActionLabels } from '@component-factory/components';
import { clamp } from 'es-toolkit';
import { type ReactNode, type RefObject, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { type GestureResponderEvent, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type SharedValue, useReducedMotion } from 'react-native-reanimated';
import { Carousel, type CarouselPanGesture, type CarouselRef } from 'react-native-reanimated-carousel';
import { PlaceControl } from '#widgets/draggable-grid/PlaceControl.tsx';
import { type Interpolators, type PageAnimation, pageAnimation } from './pageAnimation.ts';

export type CarouselHandle = CarouselRef;

export type ReanimatedCarouselProps<T> = {
  ref?: RefObject<CarouselHandle | null>;
  /** One page for each. */
  data: readonly T[];
  /** Draws a page. The value says how many pages it is away from the centre. */
  children: (item: T, index: number, offset: SharedValue<number>) => ReactNode;
  /** The page to start at. */
  initialItem?: number;
  /** The page to show; a new one turns the pages there. */
  selectedIndex?: number;
  /** The pages' own size; without a width they are as wide as the carousel. */
  itemDimensions?: { width?: number; height?: number };
  spaceBetweenItems?: number;
  /** The screen's width, unless told. */
  carouselWidth?: number;
  /** The last page leads on to the first. */
  loop?: boolean;
  /** Turns the pages by itself. */
  autoPlay?: boolean;
  /** Milliseconds. */
  autoPlayInterval?: number;
  /** How many pages are drawn at a time. */
  windowSize?: number;
  interpolators?: Interpolators;
  /** In place of what the interpolators make. */
  customAnimation?: PageAnimation;
  carouselStyles?: StyleProp<ViewStyle>;
  showNavigationDots?: boolean;
  navigationDots?: { container?: StyleRecord };
  /** Told each page that has come to rest. */
  onChange?: (index: number) => void;
  onItemPress?: (event: GestureResponderEvent, index: number, offset: SharedValue<number>) => void;
};

/** What moves up and down belongs to the page around. */
const onlySideways = (gesture: CarouselPanGesture) => {
  gesture.activeOffsetX([-10, 10]).failOffsetY([-10, 10]);
  gesture.config.touchAction = 'pan-y';
};

/** Pages to swipe through. */
export const ReanimatedCarousel = <T,>({
  ref,
  data,
  children,
  initialItem,
  selectedIndex,
  itemDimensions: { width: ownWidth, height = 0 } = {},
  spaceBetweenItems = 0,
  carouselWidth,
  loop = false,
  autoPlay = false,
  autoPlayInterval,
  windowSize,
  interpolators,
  customAnimation,
  carouselStyles,
  showNavigationDots = false,
  navigationDots,
  onChange,
  onItemPress,
}: ReanimatedCarouselProps<T>) => {
  const screen = useScreenDimensions();
  const width = carouselWidth || screen.width;
  const step = (ownWidth || width) + spaceBetweenItems;
  const start = initialItem ?? selectedIndex ?? 0;
  const [index, setIndex] = useState(data.length > 0 ? clamp(start, 0, data.length - 1) : start);
  const ownEngine = useRef<CarouselHandle>(null);
  const engine = ref ?? ownEngine;

  const turnTo = useEffectEvent((page: number) => engine.current?.scrollTo({ index: page }));
  useEffect(() => {
    if (selectedIndex !== undefined) turnTo(selectedIndex);
  }, [selectedIndex]);
  const rest = useHandler((page: number) => {
    setIndex(page);
    onChange?.(page);
  });

  const isStill = useReducedMotion();
  const { page: label } = useActionLabels();
  const { inputRange, scale, opacity } = interpolators ?? {};
  const usualAnimation = useMemo(() => pageAnimation(step, { inputRange, scale, opacity }), [step, inputRange, scale, opacity]);
  return (
    <View>
      <Carousel
        ref={engine}
        data={[...data]}
        defaultIndex={index}
        loop={loop}
        autoplay={autoPlay && !isStill}
        autoplayInterval={autoPlayInterval}
        renderWindowSize={windowSize}
        itemSize={step}
        itemAnimation={customAnimation ?? usualAnimation}
        style={[{ height }, carouselStyles, { width }]}
        contentContainerStyle={styles.pages}
        onConfigurePanGesture={onlySideways}
        onSnapToItem={rest}
        renderItem={({ item, index: place, relativeProgress }) => {
          const page = (
            <Box styles={{ justifyContent: 'center' }} style={{ width: step, height }}>
              {children(item, place, relativeProgress)}
            </Box>
          );
          if (!onItemPress) return page;
          return (
            <Pressable accessible={false} tabIndex={-1} onPress={(event) => onItemPress(event, place, relativeProgress)}>
              {page}
            </Pressable>
          );
        }}
      />
      <PlaceControl
        label={label}
        place={index}
        count={data.length}
        onMove={(by) => (by > 0 ? engine.current?.next() : engine.current?.prev())}
      />
      {showNavigationDots && (
        <Box styles={{ ...navigationDots?.container, justifyContent: 'center' }}>
          <CarouselNavigationDots selectedIndex={index} numberOfDots={data.length} />
        </Box>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ pages: { alignItems: 'center', justifyContent: 'center' } });
