import { Box, type StyleRecord, UNREACHABLE, useScreenDimensions } from '@component-factory/base';
import { CarouselNavigationDots, useActionLabels } from '@component-factory/components';
import { type ReactNode, useMemo, useState } from 'react';
import { type GestureResponderEvent, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { type SharedValue, useAnimatedReaction, useReducedMotion, useSharedValue } from 'react-native-reanimated';
import { Carousel, type CarouselPanGesture, type CarouselRef } from 'react-native-reanimated-carousel';
import { scheduleOnRN } from 'react-native-worklets';
import { PlaceControl } from '@component-factory/components/place-control';
import { useIsScreenReaderOn } from '#screen-kit/hooks/index.ts';
import { type Interpolators, type PageAnimation, pageAnimation } from './pageAnimation.ts';
import { usePageDrag } from './usePageDrag.ts';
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
  /** Turns the pages by itself, but not while a screen reader reads them. */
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

type PageProps = { offset: SharedValue<number>; size: { width: number; height: number }; children: ReactNode };

const AT_ONCE = { animated: false };
const PAGE = { justifyContent: 'center' } as const;

/** Only the page nearest the middle is in reach; it may be there twice, so that the last can lead on to the first. */
const Page = ({ offset, size, children }: PageProps) => {
  const [isInFront, setIsInFront] = useState(true);
  useAnimatedReaction(
    () => Math.abs(offset.get()) < 0.5,
    (isNow, before) => {
      if (isNow !== before) scheduleOnRN(setIsInFront, isNow);
    },
  );
  return (
    <Box styles={PAGE} style={{ ...size, pointerEvents: isInFront ? 'auto' : 'none' }} native={isInFront ? undefined : UNREACHABLE}>
      {children}
    </Box>
  );
};

const leaveUpAndDown = (gesture: CarouselPanGesture) => {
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
  const { engine, index, follow, hold, release, take, rest } = useTurning(data.length, { ref, initialItem, selectedIndex, onChange });
  const offset = useSharedValue(-index * step);
  const drag = usePageDrag({
    offset,
    step,
    count: data.length,
    loop,
    enabled: scrollEnabled,
    onHold: hold,
    onRelease: release,
    onRest: rest,
  });

  const pages = useMemo(() => [...data], [data]); // the engine asks for a list of its own
  const isStill = [useReducedMotion(), useIsScreenReaderOn()].some(Boolean);
  const { page: label } = useActionLabels();
  const { inputRange, scale, opacity } = interpolators ?? {};
  const usualAnimation = useMemo(() => pageAnimation(step, { inputRange, scale, opacity }), [step, inputRange, scale, opacity]);
  return (
    <GestureDetector gesture={drag} touchAction="pan-y">
      <View>
        <Carousel
          ref={engine}
          data={pages}
          defaultIndex={index}
          loop={loop}
          autoplay={autoPlay && !isStill}
          autoplayInterval={autoPlayInterval}
          renderWindowSize={windowSize}
          itemSize={step}
          itemAnimation={customAnimation ?? usualAnimation}
          style={[{ height }, carouselStyles, { width }]}
          contentContainerStyle={styles.pages}
          scrollOffsetValue={offset}
          scrollEnabled={false} // its own drag takes a page back that is let go slowly
          onConfigurePanGesture={leaveUpAndDown}
          onProgressChange={follow}
          onScrollStart={take}
          onSnapToItem={rest}
          renderItem={({ item, index: place, relativeProgress }) => {
            const page = (
              <Page offset={relativeProgress} size={{ width: step, height }}>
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
            onMove={(by) => (by > 0 ? engine.current?.next(AT_ONCE) : engine.current?.prev(AT_ONCE))}
          />
        )}
        {showNavigationDots && (
          <Box styles={{ ...navigationDots?.container, justifyContent: 'center' }}>
            <CarouselNavigationDots selectedIndex={index} numberOfDots={data.length} />
          </Box>
        )}
      </View>
    </GestureDetector>
  );
};

const styles = StyleSheet.create({ pages: { alignItems: 'center', justifyContent: 'center' } });
