import { Box, Platform, pxToNumber, useScreenDimensions } from '@component-factory/base';
import { IconButton, Skeleton, Typography } from '@component-factory/components';
import { NavDown } from '@component-factory/icons/aurelle';
import { ChevronDown } from '@component-factory/icons/solenne';
import { createLook, Drawer, type DrawerHandle, useDesignSystemTheme } from '@vantor/core/screen-kit';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { selectSelectedCycleContext } from '#state/cycles/selectors.ts';
import { useCycleName } from '../useCycleName.ts';
import { GeneralViewCycleList } from './GeneralViewCycleList.tsx';
import { StartingDayBanner } from './StartingDayBanner.tsx';

/** A phone on its side needs all its height for the list. */
const LOW_SCREEN = 480;

const useLook = createLook({
  tvq: {
    titleAppearance: 'subtitle-200-05',
    button: { appearance: 'primary-400', size: 'small', iconSource: NavDown.Outline },
  },
  qx: {
    titleAppearance: 'headline-75-03',
    button: { appearance: 'primary-200', size: 'medium', iconSource: ChevronDown.Outline },
  },
} as const);

const Title = ({ onPress }: { onPress: () => void }) => {
  const { titleAppearance, button } = useLook();
  const { t } = useTranslation();
  const toName = useCycleName();
  const cycle = useSelector(selectSelectedCycleContext);
  if (!cycle) return <Skeleton width={120} height={20} borderRadius={6} />;
  return (
    <Box styles={{ alignItems: 'center' }} sx={{ gap: 's3' }}>
      <Box onPress={onPress} tabIndex={-1} accessibility={{ native: { accessible: false } }}>
        <Typography accessibilityRole="header" appearance={titleAppearance}>
          {toName(cycle)}
        </Typography>
      </Box>
      <IconButton {...button} accessibility={{ accessibilityLabel: t('DMM.dashboard.generalView.cyclesDrawer.title') }} onPress={onPress} />
    </Box>
  );
};

/** The month of the cycle that the dashboard shows, to choose another. */
export const CycleSelector = () => {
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
      <Title onPress={open} />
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
