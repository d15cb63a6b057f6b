import { createUseStylesheet } from '@vantor/core/screen-kit';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type ScrollHandlerProcessed } from 'react-native-reanimated';

interface CategoryDetailPageContainerProps {
  /** The first stays at the top. */
  children: ReactNode;
  onScroll: ScrollHandlerProcessed;
}

const HEADER = [0];

/** Scrolls the page under its header. */
export const CategoryDetailPageContainer = ({ children, onScroll }: CategoryDetailPageContainerProps) => {
  const styles = useStylesheet();
  return (
    <Animated.ScrollView
      style={styles.page}
      contentContainerStyle={styles.content}
      stickyHeaderIndices={HEADER}
      scrollEventThrottle={16}
      onScroll={onScroll}
    >
      {children}
    </Animated.ScrollView>
  );
};

const useStylesheet = createUseStylesheet(({ colorPalette }) =>
  StyleSheet.create({ page: { flex: 1, backgroundColor: colorPalette.color_01[70] }, content: { flexGrow: 1 } }),
);
