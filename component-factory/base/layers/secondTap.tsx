import { useEffect, useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ViewElement } from '#elements/View.tsx';
import { measureOnPage } from '#platform/measureElement.ts';
import { DoubleTapCover, ON_TOP } from './DoubleTapCover.tsx';
import type { Point } from './LayerContext.ts';

const covers = new Set<() => void>();

/** For what goes away, or lets others move into its place: they would take the second tap of a double tap. */
export const loseSecondTap = (): void => covers.forEach((cover) => cover());

/** Where the last touch began in the window. */
let lastTouch: Point | undefined;

/** For each view that is touched. */
export const touchWatch = {
  onStartShouldSetResponderCapture: ({ nativeEvent: { pageX: x, pageY: y } }: GestureResponderEvent) => {
    lastTouch = { x, y };
    return false;
  },
};

/** How far from the first tap a second one comes. */
const REACH = 32;
const SIZE = { width: 2 * REACH, height: 2 * REACH };

/** Covers all that stands beside it; once it is measured, only the place that was touched: a quick press elsewhere is meant. */
const SpotCover = () => {
  const view = useRef<ViewElement>(null);
  const [spot, setSpot] = useState<ViewStyle>(StyleSheet.absoluteFill);
  const locate = () =>
    view.current &&
    measureOnPage(view.current, (x, y) => {
      if (lastTouch) setSpot({ position: 'absolute', left: lastTouch.x - x - REACH, top: lastTouch.y - y - REACH, ...SIZE });
    });
  return (
    <View ref={view} onLayout={locate} collapsable={false} style={styles.area}>
      <View style={[styles.open, spot]}>
        <DoubleTapCover />
      </View>
    </View>
  );
};

/** Takes the second tap while it is to be lost. */
export const SecondTapCover = () => {
  const [change, setChange] = useState(0);
  useEffect(() => {
    const cover = () => setChange((last) => last + 1);
    covers.add(cover);
    return () => void covers.delete(cover);
  }, []);
  return change > 0 && <SpotCover key={change} />;
};

const styles = StyleSheet.create({
  open: { pointerEvents: 'box-none' },
  area: { ...StyleSheet.absoluteFill, zIndex: ON_TOP, pointerEvents: 'box-none' },
});
