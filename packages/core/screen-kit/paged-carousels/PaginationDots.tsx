import { clamp, range } from 'es-toolkit';
import { type ComponentRef, type ReactNode, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { type DotLook, dotLook, MANY_PAGES } from './dotLook.ts';

type PaginationDotsProps = {
  curPage: number;
  maxPage: number;
  activeDotColor: string;
  /** Else all have the active dot's colour. */
  inactiveDotColor?: string;
  /** Enlarges everything. */
  sizeRatio?: number;
  /** In a column. */
  vertical?: boolean;
};

const LOOKS: Readonly<Record<DotLook, { size: number; opacity: number }>> = {
  ACTIVE: { size: 8, opacity: 1 },
  INACTIVE: { size: 8, opacity: 0.2 },
  MEDIUM: { size: 5, opacity: 0.2 },
  SMALL: { size: 3, opacity: 0.2 },
};
const GAP = 3;
const LONGEST = 84;
/** An invisible dot at each end, so that the last dots reach the middle. */
const defaultEmptyDotSize = 3;
const STEP = defaultEmptyDotSize ** 2;

const Dot = ({ look, color, ratio }: { look: DotLook; color: string; ratio: number }) => {
  const { opacity } = LOOKS[look];
  const size = LOOKS[look].size * ratio;
  const fade = useAnimatedStyle(() => ({ opacity: withTiming(opacity), backgroundColor: withTiming(color) }), [opacity, color]);
  return <Animated.View style={[{ width: size, height: size, borderRadius: size / 2, margin: GAP * ratio }, fade]} />;
};

const Spacers = ({ ratio }: { ratio: number }) => {
  const size = defaultEmptyDotSize * ratio;
  const spacer = <View style={{ width: size, height: size, margin: GAP * ratio }} />;
  return (
    <>
      {spacer}
      {spacer}
    </>
  );
};

type SlideProps = { position: number; vertical: boolean; children: ReactNode };

/** Follows the current page. */
const Slide = ({ position, vertical, children }: SlideProps) => {
  const view = useRef<ComponentRef<typeof ScrollView>>(null);
  const place = vertical ? { y: position } : { x: position };
  useEffect(() => {
    view.current?.scrollTo(vertical ? { y: position } : { x: position });
  }, [position, vertical]);
  return (
    <ScrollView
      ref={view}
      horizontal={!vertical}
      scrollEnabled={false}
      bounces={false}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
      onLayout={() => view.current?.scrollTo({ ...place, animated: false })}
    >
      {children}
    </ScrollView>
  );
};

/** A dot for each page, of which only those around the current one are seen. */
export const PaginationDots = ({
  curPage,
  maxPage,
  activeDotColor,
  inactiveDotColor = activeDotColor,
  sizeRatio = 1,
  vertical = false,
}: PaginationDotsProps) => {
  const ratio = Math.max(1, sizeRatio);
  const current = clamp(curPage, 0, Math.max(0, maxPage - 1));
  const dots = range(maxPage).map((page) => {
    const look = dotLook(page, current, maxPage);
    return look && <Dot key={page} look={look} color={page === current ? activeDotColor : inactiveDotColor} ratio={ratio} />;
  });
  const box = vertical ? { maxHeight: LONGEST * ratio } : ({ maxWidth: LONGEST * ratio, flexDirection: 'row' } as const);
  return (
    <View style={[styles.content, box]} aria-hidden importantForAccessibility="no-hide-descendants">
      {maxPage < MANY_PAGES ? (
        dots
      ) : (
        <Slide position={Math.max(0, 2 * STEP + (current - 4) * STEP * ratio)} vertical={vertical}>
          <Spacers ratio={ratio} />
          {dots}
          <Spacers ratio={ratio} />
        </Slide>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ content: { alignItems: 'center', justifyContent: 'center' } });
