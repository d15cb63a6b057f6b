/*
 * Draws the heading above the cards and moves it with the page's scroll position. The card's
 * place, the number of transactions and the scroll values all come from the page's context.
 * Nothing is drawn for a combined card or for a page opened for one transaction.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { TitleInfo } from '#components/title-info/TitleInfo.tsx';
import { useAssignCategoryContext } from '../AssignCategoryContext.ts';

/**
 * Scroll distance over which the heading fades: at 25 its opacity is 0.5, from 50 on it is 0.
 */
const FADE_OUT = 50;

/** Says which card of how many is in front; it leaves when the page is scrolled. */
export const AssignCategoryTitleInfo = () => {
  const { t } = useTranslation();
  const scrollY = useAssignCategoryContext((value) => value.scrollY);
  const titleInfoHeight = useAssignCategoryContext((value) => value.titleInfoHeight);
  const place = useAssignCategoryContext((value) => value.activeCategoryIndex) ?? 0;
  const count = useAssignCategoryContext((value) => value.transactionsIds?.length) ?? 0;
  const isAlone = useAssignCategoryContext((value) => value.isMulticard || value.isFromOneTransaction);
  const leaving = useAnimatedStyle(() => {
    // The upward shift follows the scroll but stops at the heading's measured height: with a
    // height of 60, a scroll of 80 gives -60.
    const height = titleInfoHeight?.get() ?? 0;
    const scrolled = scrollY?.get() ?? 0;
    return {
      opacity: interpolate(scrolled, [0, FADE_OUT], [1, 0], Extrapolation.CLAMP),
      transform: [{ translateY: -Math.min(Math.max(scrolled, 0), height) }],
    };
  });
  // Stands below the hooks, because they have to run in the same order on each render.
  if (isAlone) return null;
  // The place counts from zero, so the first of three cards reads 1 of 3. A single transaction
  // gets no subtitle.
  const subTitle = t('DMM.assignCategory.subtitle', { selectedTransactions: `${place + 1}`, totalTransactions: count });
  return (
    <Animated.View style={[styles.title, leaving]}>
      <TitleInfo title={t('DMM.assignCategory.title')} subTitle={count > 1 ? subTitle : undefined} />
    </Animated.View>
  );
};

const styles = StyleSheet.create({ title: { paddingHorizontal: 24, paddingTop: 8, paddingBottom: 12 } });
