/*
 * Lays out the page as one scroll view with the heading first, then a band with cards and search,
 * then the categories. It writes the scroll position and the heading's measured height into shared
 * values of the page's context, from which the heading, the slider and the select-all button take
 * their animations. The height of the cards stays local and tells how far the page moves up when
 * the keyboard opens.
 */
import { Box, useSafeAreaInsets, useScreenDimensions } from '@component-factory/base';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Extrapolation, interpolate, useAnimatedScrollHandler, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useAssignCategoryContext } from '../AssignCategoryContext.ts';
import { useBandColor } from '../useBandColor.ts';
import { useKeyboardProgress } from '../useKeyboardProgress.ts';

interface CategoriesGridContainerProps {
  titleComponent: ReactNode;
  cardComponent: ReactNode;
  searchInputComponent: ReactNode;
  contentComponent: ReactNode;
}

/**
 * Position of the band among the scroll view's children, counted from zero. The heading is 0, so a
 * child added before the band or a change of order would make the wrong one stick.
 */
const BAND = [1];
/** On a screen no higher than this, the band would leave no room for the categories. */
const LOW_SCREEN = 480;
/** The cards have gone before the search reaches their place. */
const FADED = 0.4;

/** While the customer types, the search takes the place of what stands above it. */
const useCategoriesGridInputAnimation = () => {
  // Used as a share from 0, closed, to 1, fully open.
  const keyboard = useKeyboardProgress();
  // Stays 0 until the cards are laid out, and changes whenever their height does.
  const cardsHeight = useSharedValue(0);
  // Moves the whole scroll view up by the cards' height. For cards 200 high, a progress of 0.5
  // moves it by 100, while the margin is already -200. The margin makes the view taller by that
  // much from the start, so the shift uncovers no gap at the bottom.
  const viewScrollViewStyle = useAnimatedStyle(() => ({
    marginBottom: keyboard.get() > 0 ? -cardsHeight.get() : 0,
    transform: [{ translateY: -cardsHeight.get() * keyboard.get() }],
  }));
  // The heading leaves the layout at the first sign of the keyboard, without a transition, so the
  // shift only has to cover the cards.
  const viewTitleStyle = useAnimatedStyle(() => ({ display: keyboard.get() > 0 ? 'none' : 'flex' }));
  // At a progress of 0.2 the cards are half faded, and from 0.4 on they are invisible.
  const viewCardsStyle = useAnimatedStyle(() => ({ opacity: interpolate(keyboard.get(), [0, FADED], [1, 0], Extrapolation.CLAMP) }));
  return { cardsHeight, viewScrollViewStyle, viewTitleStyle, viewCardsStyle };
};

/** Scrolls the categories under the cards and the search, which stay at the top where there is room for both. */
export const CategoriesGridContainer = (slots: CategoriesGridContainerProps) => {
  const { bottom } = useSafeAreaInsets();
  // A height of exactly 480 still counts as low: the band then scrolls away with the rest.
  const { height } = useScreenDimensions();
  const bandColor = useBandColor();
  const scrollY = useAssignCategoryContext((value) => value.scrollY);
  const titleInfoHeight = useAssignCategoryContext((value) => value.titleInfoHeight);
  const { cardsHeight, viewScrollViewStyle, viewTitleStyle, viewCardsStyle } = useCategoriesGridInputAnimation();
  // Writes to a shared value and not to React state, so scrolling moves the animated styles
  // without rendering the page again.
  const follow = useAnimatedScrollHandler(({ contentOffset }) => scrollY?.set(contentOffset.y));
  return (
    <Animated.ScrollView
      bounces={false}
      overScrollMode="never"
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      stickyHeaderIndices={height > LOW_SCREEN ? BAND : undefined}
      onScroll={follow}
      style={[styles.page, viewScrollViewStyle]}
      contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
    >
      <Animated.View style={viewTitleStyle} onLayout={({ nativeEvent }) => titleInfoHeight?.set(nativeEvent.layout.height)}>
        <Box sx={{ bg: bandColor }}>{slots.titleComponent}</Box>
      </Animated.View>
      <View>
        <Box sx={{ bg: bandColor }} styles={{ flexDirection: 'column' }}>
          <Animated.View style={viewCardsStyle} onLayout={({ nativeEvent }) => cardsHeight.set(nativeEvent.layout.height)}>
            {slots.cardComponent}
          </Animated.View>
          {slots.searchInputComponent}
        </Box>
      </View>
      {slots.contentComponent}
    </Animated.ScrollView>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'white' }, content: { flexGrow: 1 } });
