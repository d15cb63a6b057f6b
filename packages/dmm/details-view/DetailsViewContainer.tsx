/*
 * Lays out a scrolling page whose header stays at the top. The filler view is child 0 of the
 * scroll view, which makes the first of the passed children number 1, the sticky one. That child
 * must be an element of its own: a fragment around all of them would stick as a whole.
 */
import { useSafeAreaInsets, useScreenDimensions } from '@component-factory/base';
import { createLook, useDesignSystemTheme } from '@vantor/core/screen-kit';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

/** Comes after what shows when the page is pulled down. */
const HEADER = [1];

const usePageShade = createLook<50 | 70>({ tvq: 70, qx: 50 });

/** Scrolls the page under its first child. */
export const DetailsViewContainer = ({ children }: { children: ReactNode }) => {
  const { colorPalette } = useDesignSystemTheme();
  const { top, bottom } = useSafeAreaInsets();
  const { height } = useScreenDimensions();
  const backgroundColor = colorPalette.color_01[usePageShade()];
  const white = colorPalette.color_01[50];
  // The top inset is outside the scroll view, so the header sticks below it; the bottom one is
  // inside, so the content can scroll through it.
  return (
    <View style={[styles.page, { paddingTop: top, backgroundColor: white }]}>
      <ScrollView
        style={{ backgroundColor }}
        contentContainerStyle={[styles.content, { backgroundColor, paddingBottom: bottom }]}
        stickyHeaderIndices={HEADER}
      >
        <View style={[styles.above, { top: -height, height, backgroundColor: white }]} />
        {children}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, width: '100%' },
  content: { flexGrow: 1 },
  above: { position: 'absolute', width: '100%' },
});
