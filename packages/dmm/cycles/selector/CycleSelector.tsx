import {
  Box,
  type ElementSizeKey,
  type IconButtonAppearance,
  type IconForm,
  Platform,
  pxToNumber,
  type TypographyAppearance,
  useScreenDimensions,
} from '@component-factory/base';
import { IconButton, Skeleton, Typography } from '@component-factory/components';
import { NavDown } from '@component-factory/icons/aurelle';
import { ChevronDown } from '@component-factory/icons/solenne';
import { Drawer, type DrawerHandle, useDesignSystemTheme, useMonthLong, withMultiApp } from '@vantor/core/screen-kit';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { selectSelectedCycleContext } from '#state/cycles/selectors.ts';
import { GeneralViewCycleList } from './GeneralViewCycleList.tsx';
import { StartingDayBanner } from './StartingDayBanner.tsx';

/** A phone on its side needs all its height for the list. */
const LOW_SCREEN = 480;

interface Look {
  titleAppearance: TypographyAppearance;
  button: { appearance: IconButtonAppearance; size: ElementSizeKey; iconSource: IconForm };
}

const Title = ({ titleAppearance, button, onPress }: Look & { onPress: () => void }) => {
  const { t } = useTranslation();
  const { toMonthLong } = useMonthLong();
  const cycle = useSelector(selectSelectedCycleContext);
  if (!cycle) return <Skeleton width={120} height={20} borderRadius={6} />;
  return (
    <Box styles={{ alignItems: 'center' }} sx={{ gap: 's3' }}>
      <Box onPress={onPress} tabIndex={-1} accessibility={{ native: { accessible: false } }}>
        <Typography appearance={titleAppearance}>{toMonthLong(cycle.cycleMonth)}</Typography>
      </Box>
      <IconButton {...button} accessibility={{ accessibilityLabel: t('DMM.dashboard.generalView.cyclesDrawer.title') }} onPress={onPress} />
    </Box>
  );
};

const CycleSelectorCore = (look: Look) => {
  const { t } = useTranslation();
  const { spacing } = useDesignSystemTheme();
  const { height } = useScreenDimensions();
  const { navigate, canOpen } = useDmmNavigation();
  const drawer = useRef<DrawerHandle>(null);
  const isCyclePressed = useRef(false);
  const opensSettings = useRef(false);

  const open = () => {
    isCyclePressed.current = false;
    drawer.current?.show();
  };
  const close = () => drawer.current?.hide();
  const leaveForSettings = () => {
    opensSettings.current = true;
    close();
  };
  const goOn = () => {
    if (!opensSettings.current) return;
    opensSettings.current = false;
    navigate(DMMPaths.DMM_SETTINGS_DATE);
  };
  return (
    <>
      <Title {...look} onPress={open} />
      <Drawer
        ref={drawer}
        bottomSafeArea={Platform.is('android') && height > LOW_SCREEN ? 100 : pxToNumber(spacing.s7)}
        dialog={{ label: t('DMM.dashboard.generalView.cyclesDrawer.title') }}
        onCloseEnd={goOn}
      >
        <GeneralViewCycleList
          banner={canOpen(DMMPaths.DMM_SETTINGS_DATE) && <StartingDayBanner onPressLink={leaveForSettings} />}
          onCloseDrawer={close}
          refItemPressed={isCyclePressed}
        />
      </Drawer>
    </>
  );
};

const CycleSelectorTvq = () => (
  <CycleSelectorCore titleAppearance="subtitle-200-05" button={{ appearance: 'primary-400', size: 'small', iconSource: NavDown.Outline }} />
);
const CycleSelectorQx = () => (
  <CycleSelectorCore
    titleAppearance="headline-75-03"
    button={{ appearance: 'primary-200', size: 'medium', iconSource: ChevronDown.Outline }}
  />
);

/** The month of the cycle that the dashboard shows, to choose another. */
export const CycleSelector = withMultiApp({ tvq: CycleSelectorTvq, qx: CycleSelectorQx });
