import { Box, LayerHost, useSafeAreaInsets, useScreenDimensions } from '@component-factory/base';
import { ComposedElement, HeaderTitle, Typography, useActionLabels } from '@component-factory/components';
import { NavClose } from '@component-factory/icons/aurelle';
import { PortalProvider } from '@gorhom/portal';
import { Drawer, withMultiApp } from '@vantor/core/screen-kit';
import { MultiLayerModalContextProvider, useMultiLayerModalContext } from '@vantor/core/screen-kit/layers';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { getLast30Days } from './filter/dates.ts';
import { HistoryFilter } from './filter/HistoryFilter.tsx';
import { HistoryContent } from './HistoryContent.tsx';
import type { HistoryFilterDate } from './HistoryFilterDate.ts';

const useFilter = () => {
  const [filterDate, setFilterDate] = useState(getLast30Days);
  const [isFilterOpen, setIsFilterOpen] = useState(false);
  const applyFilter = (chosen: HistoryFilterDate) => {
    setFilterDate(chosen);
    setIsFilterOpen(false);
  };
  return { filterDate, applyFilter, isFilterOpen, setIsFilterOpen };
};

/** On the sheet over the app. What opens from within it lies above it, and leads back to it. */
const HistoryModalTvq = () => {
  const { t } = useTranslation();
  const { closeSecondLayer } = useMultiLayerModalContext();
  const { close } = useActionLabels();
  const { bottom: paddingBottom } = useSafeAreaInsets();
  const { filterDate, applyFilter, isFilterOpen, setIsFilterOpen } = useFilter();
  const cross = (
    <ComposedElement
      mode="inner"
      size="small"
      icon={{ source: NavClose.Outline }}
      fill="color_01.400"
      onPress={closeSecondLayer}
      accessibility={{ accessibilityLabel: close }}
    />
  );
  return (
    <MultiLayerModalContextProvider>
      <PortalProvider shouldAddRootHost={false}>
        <LayerHost>
          <Box sx={{ bg: 'color_01.50' }} styles={{ flex: 1, flexDirection: 'column', paddingBottom }}>
            {isFilterOpen ? (
              <>
                <HeaderTitle
                  disableBackground
                  startContent={{ onPress: () => setIsFilterOpen(false) }}
                  middleContent={{ title: t('chatbot.homePage.menu.history.pageTitle2') }}
                />
                <HistoryFilter currentFilterDate={filterDate} onSelect={applyFilter} />
              </>
            ) : (
              <>
                <HeaderTitle
                  disableBackground
                  middleContent={{ title: t('chatbot.homePage.menu.history.pageTitle1') }}
                  endContent={{ type: 'custom', content: cross }}
                />
                <HistoryContent filterDate={filterDate} onPressChangeFilter={() => setIsFilterOpen(true)} />
              </>
            )}
          </Box>
        </LayerHost>
      </PortalProvider>
    </MultiLayerModalContextProvider>
  );
};

/** What the drawer leaves free of the screen. */
const ABOVE = 130;

/** In a drawer, with another one for the filter. */
const HistoryModalQx = () => {
  const { t } = useTranslation();
  const { height } = useScreenDimensions();
  const { filterDate, applyFilter, isFilterOpen, setIsFilterOpen } = useFilter();
  const openFilter = () => {
    Keyboard.dismiss(); // that of the search would cover the calendar
    setIsFilterOpen(true);
  };
  return (
    <Box styles={{ flexDirection: 'column', height: height - ABOVE }}>
      <Typography appearance="subtitle-200-01" sx={{ mh: 's7', mv: 's6' }}>
        {t('chatbot.homePage.menu.history.pageTitle1')}
      </Typography>
      <HistoryContent filterDate={filterDate} onPressChangeFilter={openFilter} />
      <Drawer
        visible={isFilterOpen}
        bottomSafeArea={24}
        zIndex={2}
        dialog={{ label: t('chatbot.homePage.menu.history.pageTitle2') }}
        onCloseEnd={() => setIsFilterOpen(false)}
      >
        <HistoryFilter currentFilterDate={filterDate} onSelect={applyFilter} />
      </Drawer>
    </Box>
  );
};

/** The conversations of the past. */
export const HistoryModal = withMultiApp({ tvq: HistoryModalTvq, qx: HistoryModalQx });
