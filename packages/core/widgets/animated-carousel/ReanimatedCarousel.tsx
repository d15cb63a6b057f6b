import { Box, type BoxProps, type StyleRecord, takeTouch, UNREACHABLE, useScreenDimensions } from '@component-factory/base';
import { CarouselNavigationDots, useActionLabels } from '@component-factory/components';
import { type ReactNode, useMemo, useState } from 'react';
import { type GestureResponderEvent, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type SharedValue, useAnimatedReaction, useReducedMotion } from 'react-native-reanimated';
import { Carousel, type CarouselPanGesture, type CarouselRef } from 'react-native-reanimated-carousel';
import { scheduleOnRN } from 'react-native-worklets';
import { PlaceControl } from '@component-factory/components/place-control';
import { type Interpolators, type PageAnimation, pageAnimation } from './pageAnimation.ts';
import { type TurningOptions, useTurning } from './useTurning.ts';

export type CarouselHandle = CarouselRef;

export type ReanimatedCarouselProps<T> = TurningOptions & {
  /** One page for each. */
  data: readonly T[];
  /** Draws a page. The value says how many pages it is away from the centre. */
  children: (item: T, index: number, offset: SharedValue<number>) => ReactNode;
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
  /** Whether the customer can turn the pages. */
  scrollEnabled?: boolean;
  /** How many pages are drawn at a time. */
  windowSize?: number;
  interpolators?: Interpolators;
  /** In place of what the interpolators make. */
  customAnimation?: PageAnimation;
  carouselStyles?: StyleProp<ViewStyle>;
  showNavigationDots?: boolean;
  navigationDots?: { container?: StyleRecord };
  onItemPress?: (event: GestureResponderEvent, index: number, offset: SharedValue<number>) => void;
};

const PAGE = { justifyContent: 'center' } as const;

/** A page may be there twice, so that the last can lead on to the first. */
const Page = ({ offset, ...props }: BoxProps & { offset: SharedValue<number> }) => {
  const [isInView, setIsInView] = useState(true);
  useAnimatedReaction(
    () => Math.abs(offset.get()) < 0.5,
    (isNow, before) => {
      if (isNow !== before) scheduleOnRN(setIsInView, isNow);
    },
  );
  return <Box {...props} styles={PAGE} native={isInView ? undefined : UNREACHABLE} />;
};

/** What moves up and down belongs to the page around. */
const onlySideways = (gesture: CarouselPanGesture) => {
  gesture.activeOffsetX([-10, 10]).failOffsetY([-10, 10]).onEnd(takeTouch);
  gesture.config.touchAction = 'pan-y';
};

/** Pages to swipe through. */
export const ReanimatedCarousel = <T,>({
  ref,
  data,
  children,
  initialItem,
  selectedIndex,
  itemDimensions,
  spaceBetweenItems = 0,
  carouselWidth,
  loop = false,
  autoPlay = false,
  autoPlayInterval,
  scrollEnabled = true,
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
  const height = itemDimensions?.height ?? 0;
  const step = (itemDimensions?.width || width) + spaceBetweenItems;
  const { engine, index, rest } = useTurning(data.length, { ref, initialItem, selectedIndex, onChange });

  const pages = useMemo(() => [...data], [data]); // the engine asks for a list of its own
  const isStill = useReducedMotion();
  const { page: label } = useActionLabels();
  const { inputRange, scale, opacity } = interpolators ?? {};
  const usualAnimation = useMemo(() => pageAnimation(step, { inputRange, scale, opacity }), [step, inputRange, scale, opacity]);
  return (
    <View>
      <Carousel
        ref={engine}
        data={pages}
        defaultIndex={index}
        loop={loop}
        scrollEnabled={scrollEnabled}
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
            <Page offset={relativeProgress} style={{ width: step, height, pointerEvents: place === index ? 'auto' : 'none' }}>
              {children(item, place, relativeProgress)}
            </Page>
          );
          if (!onItemPress) return page;
          return (
            <Pressable accessible={false} tabIndex={-1} onPress={(event) => onItemPress(event, place, relativeProgress)}>
              {page}
            </Pressable>
          );
        }}
      />
      {data.length > 1 && (
        <PlaceControl
          label={label}
          place={index}
          count={data.length}
          disabled={!scrollEnabled}
          onMove={(by) => (by > 0 ? engine.current?.next() : engine.current?.prev())}
        />
      )}
      {showNavigationDots && (
        <Box styles={{ ...navigationDots?.container, justifyContent: 'center' }}>
          <CarouselNavigationDots selectedIndex={index} numberOfDots={data.length} />
        </Box>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ pages: { alignItems: 'center', justifyContent: 'center' } });
