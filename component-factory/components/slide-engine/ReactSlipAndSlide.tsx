/*
 * Lays slides out in a row and moves the whole row by one animated offset. `useRow` turns given or
 * measured widths into resting places, `useEngine` needs that row to turn drags, steps and presses
 * into a place, and the place decides which slides are drawn and in view. Layout events feed
 * widths back through `measureRoom` and `measureSlide`. The same state goes to the children
 * through the context.
 */
import { View } from '@component-factory/base';
import { useMemo } from 'react';
import { GestureDetector } from 'react-native-gesture-handler';
import { useActionLabels } from '#header-title/index.ts';
import { PlaceControl } from '#place-control/index.ts';
import { Context } from './dataContext.ts';
import { distanceBetween, isInView, ringOf } from './row.ts';
import { Slide } from './Slide.tsx';
import type { ReactSlipAndSlideProps } from './types.ts';
import { useEngine } from './useEngine.ts';
import { useFadeIn } from './useFadeIn.ts';
import { useRow } from './useRow.ts';

const ROW = { alignItems: 'center' } as const;

/** A row of slides that is dragged sideways. */
export const ReactSlipAndSlide = <T,>({
  data,
  renderItem,
  centered,
  infinite,
  itemWidth,
  itemHeight,
  fullWidthItem,
  containerWidth,
  containerHeight,
  overflowHidden = true,
  visibleItems,
  interpolators,
  children,
  childrenPosition = 'below',
  animateStartup,
  loadingTime,
  ...motion
}: ReactSlipAndSlideProps<T>) => {
  const { row, slideWidth, isMeasured, measureRoom, measureSlide } = useRow(data.length, {
    centered,
    infinite,
    itemWidth,
    fullWidthItem,
    containerWidth,
  });
  const { place, OffsetX, gesture, step, press } = useEngine({ ...motion, row, isMeasured });
  const { index: currentIndex, offset, isReady } = place;
  const opacity = useFadeIn(isReady, { animateStartup, loadingTime });
  // Keeps its identity until one of these changes, so other redraws don't reach the context's
  // readers. `OffsetX` is passed as the spring itself, not as a number.
  const context = useMemo(
    () => ({ state: { ...row, dataLength: data.length, currentIndex, isReady, OffsetX } }),
    [row, data.length, currentIndex, isReady, OffsetX],
  );

  const label = useActionLabels().page;
  // The row's own shift moves all slides together; only a ring or interpolators need a style for
  // each slide.
  const isMoving = row.infinite || interpolators !== undefined;
  // Compared with undefined, since 0 is a valid count that draws the current slide alone.
  // `visibleItems` counts to each side: with 1, a ring of five at slide 0 draws 4, 0 and 1. Until
  // a slide width is known, all are drawn.
  const isLazy = visibleItems !== undefined && slideWidth !== undefined;
  const isPressable = motion.pressToSlide || motion.onItemPress;
  // Puts the first slide's middle at the middle of the room when the offset is 0, as `layOutRow`
  // assumes for centred rows. In a room of 360, a first slide of 300 starts at 180 - 150 = 30.
  const start = centered && { left: '50%' as const, marginLeft: -(row.ranges[0]?.width ?? 0) / 2 };
  return (
    <Context.dataContext value={context}>
      {childrenPosition === 'above' && children}
      <GestureDetector gesture={gesture} touchAction="pan-y">
        <View.Animated
          onLayout={(layout) => layout && measureRoom(layout.width)}
          styles={{ overflow: overflowHidden ? 'hidden' : 'visible' }}
          style={{ width: containerWidth ?? '100%', height: containerHeight, opacity }}
        >
          <View.Animated styles={ROW} style={{ ...start, transform: [{ translateX: OffsetX }] }}>
            {data.map((item, index) => {
              // A slide without a range gets no motion and counts as out of view.
              const range = row.ranges[index];
              return (
                <Slide
                  // oxlint-disable-next-line react/no-array-index-key -- a slide is known by its place
                  key={index}
                  item={item}
                  index={index}
                  renderItem={renderItem}
                  size={{ width: slideWidth, height: itemHeight }}
                  motion={range && isMoving ? { range, ring: ringOf(row), interpolators, OffsetX } : undefined}
                  isInView={range !== undefined && isInView(row, range, offset)}
                  isLazy={isLazy}
                  isNear={!isLazy || distanceBetween(row, index, currentIndex) <= visibleItems}
                  onPress={isPressable ? press : undefined}
                  onMeasure={measureSlide}
                />
              );
            })}
          </View.Animated>
          {data.length > 1 && <PlaceControl label={label} place={currentIndex} count={data.length} onMove={step} />}
        </View.Animated>
      </GestureDetector>
      {childrenPosition === 'below' && children}
    </Context.dataContext>
  );
};
