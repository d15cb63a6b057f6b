/*
 * Draws the header of the details page with a back button, the privacy switch and the options, on
 * a gradient that fades out towards its lower edge. Leaving the page also resets the chart's mode
 * in the store, but only while the current cycle is selected.
 */
import { Box } from '@component-factory/base';
import { LinearGradient } from '@component-factory/components';
import { useDispatch, useStore } from 'react-redux';
import { HeaderBase } from '#components/header/HeaderBase.tsx';
import { MENU_HEIGHT } from '#constants/limits.ts';
import { VisualizationMode } from '#constants/VisualizationMode.ts';
import { OptionsCallout } from '#dashboard/header/OptionsCallout.tsx';
import { PrivacyEye } from '#dashboard/header/PrivacyEye.tsx';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { DMMActions } from '#state/actions.ts';
import { getCurrentCycleId, selectSelectedCycleId } from '#state/base/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';

/**
 * Together with the range below, the colour is solid for the upper 70% of the height and then
 * fades to nothing.
 */
const FADE = [
  { value: 'color_01.50', opacity: 100 },
  { value: 'color_01.50', opacity: 0 },
] as const;

/** Nothing shows behind the buttons. */
const FADE_RANGE = [0.7, 1];

/** The details' header. The page scrolls under it. */
export const Menu = () => {
  const dispatch = useDispatch();
  // The store is read at the press, so the header doesn't render again whenever the cycle changes.
  const store = useStore<DmmRootState>();
  const { goBack } = useDmmNavigation();
  const leave = () => {
    goBack();
    const state = store.getState();
    // With another cycle selected, the mode is left as it was.
    if (selectSelectedCycleId(state) !== getCurrentCycleId(state)) return;
    dispatch(DMMActions.base.updateDetailsViewVisualizationMode(VisualizationMode.DAILY));
  };
  return (
    <LinearGradient colors={FADE} locations={FADE_RANGE} start={{ x: 0, y: 0 }} end={{ x: 0, y: 1 }}>
      <Box styles={{ height: MENU_HEIGHT }}>
        <HeaderBase
          iconLeft
          onPressLeft={leave}
          containerStyle={{ width: '100%' }}
          contentRight={
            <>
              <PrivacyEye />
              <OptionsCallout iconSize="medium" />
            </>
          }
        />
      </Box>
    </LinearGradient>
  );
};
