/*
 * Shows the transactions as a carousel of cards, or an error with a retry, or a skeleton,
 * depending on the status in the page's context. The context also holds the index of the front
 * card: swiping or pressing a card writes it, and the carousel reads it back as its selected
 * index. The band around the cards loses height as the page scrolls, in step with the shared
 * scroll position, and carries the select-all button where there is one.
 */
import { Box } from '@component-factory/base';
import { ReanimatedCarousel, SkeletonLight } from '@vantor/core/widgets';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { RequestState } from '#constants/RequestState.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { NONE } from '#state/none.ts';
import { CardItem } from '#transaction-edit/CardItem.tsx';
import { CARD_SLIDER_ITEM_HEIGHT, CARD_SLIDER_ITEM_WIDTH } from '#transaction-edit/cardSizes.ts';
import { TransactionsError } from '#transactions/list/TransactionsError.tsx';
import { useAssignCategoryContext } from '../AssignCategoryContext.ts';
import { CARD_SLIDER_HEIGHT, CARD_SLIDER_WITHOUT_BUTTON_HEIGHT, SELECT_ALL_BUTTON_HEIGHT } from '../sizes.ts';
import { SelectAllButton } from './SelectAllButton.tsx';

/**
 * A slot is as high as the slider without its button, which need not be the height of the card
 * drawn in it.
 */
const CARD = { width: CARD_SLIDER_ITEM_WIDTH, height: CARD_SLIDER_WITHOUT_BUTTON_HEIGHT };
/**
 * The front card sits at 0 in full size and opacity. At 0.75 of a step to either side a card is
 * down to 0.6 of its size and 0.8 opacity.
 */
const NEIGHBOURS = { inputRange: [-0.75, 0, 0.75], scale: [0.6, 1, 0.6], opacity: [0.8, 1, 0.8] } as const;

const CardSliderItem = ({ transactionId }: { transactionId: string }) => {
  // Where the details can't be opened from here, the card gets no handler instead of one that
  // leads nowhere.
  const { navigate, canOpen } = useDmmNavigation();
  const open = () => navigate(DMMPaths.DMM_TRANSACTION_DETAIL, { transactionId });
  return (
    <Box styles={{ alignItems: 'center' }}>
      <CardItem transactionId={transactionId} onPress={canOpen(DMMPaths.DMM_TRANSACTION_DETAIL) ? open : undefined} />
    </Box>
  );
};

const Cards = () => {
  const ids = useAssignCategoryContext((value) => value.transactionsIds) ?? NONE;
  const place = useAssignCategoryContext((value) => value.activeCategoryIndex) ?? 0;
  const setPlace = useAssignCategoryContext((value) => value.setActiveCategoryIndex);
  const preventAutomaticScrollRef = useAssignCategoryContext((value) => value.preventAutomaticScrollRef);

  // Takes the index the carousel reports. The index already in the context is ignored, so a report
  // that changes nothing neither sets the flag nor writes the state again.
  const rest = (index: number) => {
    if (index === place) return;
    // Set before the index changes, so that code reacting to the new index already finds the flag
    // raised. A press on a card goes straight to setPlace and leaves the flag as it is.
    if (preventAutomaticScrollRef) preventAutomaticScrollRef.current = true;
    setPlace?.(index);
  };
  return (
    <ReanimatedCarousel
      data={ids}
      selectedIndex={place}
      itemDimensions={CARD}
      spaceBetweenItems={16}
      windowSize={11}
      interpolators={NEIGHBOURS}
      onChange={rest}
      onItemPress={(_, index) => setPlace?.(index)}
    >
      {(transactionId) => <CardSliderItem transactionId={transactionId} />}
    </ReanimatedCarousel>
  );
};

/** A card for each transaction, to swipe through. */
export const CardSlider = () => {
  const { t } = useTranslation();
  const scrollY = useAssignCategoryContext((value) => value.scrollY);
  const titleInfoHeight = useAssignCategoryContext((value) => value.titleInfoHeight);
  const status = useAssignCategoryContext((value) => value.status);
  const retry = useAssignCategoryContext((value) => value.retry);
  // One transaction alone, or the last card, leaves nothing more to select together, so the band
  // then keeps the fixed height without the button.
  const hasButton = useAssignCategoryContext((value) => !value.isFromOneTransaction && !value.isLastCard);
  const shrinking = useAnimatedStyle(() => {
    // Before the heading is measured its height is 0, which would make both ends of the range
    // equal. The 1 keeps the range rising, and it needs || because ?? would let the 0 through.
    const range = [0, titleInfoHeight?.get() || 1];
    // The band gives up exactly the button's height by the time the heading's height has been
    // scrolled, and the clamp holds it there.
    const heights = [CARD_SLIDER_HEIGHT, CARD_SLIDER_HEIGHT - SELECT_ALL_BUTTON_HEIGHT];
    return {
      height: hasButton ? interpolate(scrollY?.get() ?? 0, range, heights, Extrapolation.CLAMP) : CARD_SLIDER_WITHOUT_BUTTON_HEIGHT,
    };
  });
  // Only these two states replace the cards; with any other status the carousel is drawn, even
  // when there are no ids yet.
  if (status === RequestState.ERROR)
    return <TransactionsError text={t('DMM.dashboard.detailsView.error.transactions')} onPress={() => retry?.()} />;
  if (status === RequestState.LOADING) {
    return (
      <Box styles={{ justifyContent: 'center', alignItems: 'center', height: CARD_SLIDER_WITHOUT_BUTTON_HEIGHT }}>
        <SkeletonLight width={CARD_SLIDER_ITEM_WIDTH} height={CARD_SLIDER_ITEM_HEIGHT} borderRadius={20} />
      </Box>
    );
  }
  return (
    <Animated.View style={[styles.band, shrinking]}>
      <Cards />
      {hasButton && <SelectAllButton />}
    </Animated.View>
  );
};

/**
 * Cuts off what no longer fits while the band shrinks.
 */
const styles = StyleSheet.create({ band: { overflow: 'hidden' } });
