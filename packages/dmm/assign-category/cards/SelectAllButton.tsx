/*
 * Draws the button that lies over the lower edge of the card slider and opens the selection page
 * with the cycles of the current route. The shared scroll position drives both its opacity and
 * whether a press counts. Unlike the combined card, it stores no selection before it navigates.
 */
import type { TypographyAppearance, TypographyColorToken } from '@component-factory/base';
import { Button, Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { useRouteDMM } from '#navigation/useRouteDMM.ts';
import { useAssignCategoryContext } from '../AssignCategoryContext.ts';
import { SELECT_ALL_BUTTON_HEIGHT } from '../sizes.ts';

/**
 * The label's typography for each look; both entries must give an appearance and a colour, as they
 * are spread straight onto the text.
 */
const useLook = createLook<{ appearance: TypographyAppearance; colorToken: TypographyColorToken }>({
  tvq: { appearance: 'microcopy-100-03', colorToken: 'link-default-light' },
  qx: { appearance: 'microcopy-100-02', colorToken: 'interaction-01-200' },
});

/** Leads to the list of all that can get one category together. It fades out when the page is scrolled. */
export const SelectAllButton = () => {
  const { t } = useTranslation();
  const { navigate } = useDmmNavigation();
  const { cycleIds, transactionExpanded } = useRouteDMM<typeof DMMPaths.DMM_ASSIGN_CATEGORY>().params ?? {};
  const scrollY = useAssignCategoryContext((value) => value.scrollY);
  // Opacity falls evenly over a scroll as long as the button's height: halfway through it is 0.5,
  // and from the full height on it stays 0.
  const leaving = useAnimatedStyle(() => ({
    opacity: interpolate(scrollY?.get() ?? 0, [0, SELECT_ALL_BUTTON_HEIGHT], [1, 0], Extrapolation.CLAMP),
  }));
  const open = () => {
    // The faded view stays mounted and could still take a press, so the handler uses the same
    // limit at which the opacity reaches 0. Change both together.
    if ((scrollY?.get() ?? 0) >= SELECT_ALL_BUTTON_HEIGHT) return; // it can't be seen
    navigate(DMMPaths.DMM_UNCATEGORIZED_TRANSACTIONS_SELECTION, { cycleIds, transactionExpanded, showResultsHeader: false });
  };
  return (
    <Animated.View style={[styles.button, leaving]}>
      <Button appearance="outline" variant="light" size="small" onPress={open}>
        <Typography {...useLook()}>{t('DMM.assignCategory.button')}</Typography>
      </Button>
    </Animated.View>
  );
};

/**
 * Placed outside the normal layout, so the button doesn't add to the height of the band or push
 * the cards.
 */
const styles = StyleSheet.create({ button: { position: 'absolute', bottom: 24, alignSelf: 'center' } });
