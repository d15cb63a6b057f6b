import { Box, type IconForm } from '@component-factory/base';
import { ComposedElement, Typography } from '@component-factory/components';
import { InvestSaving, NavRight, Nestra, Saving } from '@component-factory/icons/aurelle';
import { useFocusEffect } from '@react-navigation/native';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { ContainerWhiteGrow, useDesignSystemTheme } from '@vantor/core/screen-kit';
import { noop } from 'es-toolkit';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { HeaderBase } from '#components/header/HeaderBase.tsx';
import { DmmNavigationListItem } from '#components/info/DmmNavigationListItem.tsx';
import { TitleInfo } from '#components/title-info/TitleInfo.tsx';
import { SAVED_INVESTED_EMPTY_STATE_TRANSLATION_KEY as TEXTS } from '../constants.ts';

interface SavedInvestedEmptyStateCardProps {
  icon: IconForm;
  title: string;
  subTitle: string;
  /** Opens the host's screen. */
  onPress: () => Promise<unknown>;
}

const SavedInvestedEmptyStateCard = ({ icon, title, subTitle, onPress }: SavedInvestedEmptyStateCardProps) => {
  const { borderRadius, colorPalette } = useDesignSystemTheme();
  return (
    <DmmNavigationListItem
      onPress={() => void onPress().catch(noop)}
      alignItems="center"
      borderWidth={1}
      borderColor={colorPalette.color_01[80]}
      borderRadius={borderRadius.xxxSmall}
      startContent={{ content: <ComposedElement size="medium" icon={{ source: icon }} fill="color_01.400" /> }}
      middleContent={{
        containerProps: { flexDirection: 'column', alignItems: 'flex-start' },
        content: (
          <>
            <Typography appearance="body-100-02" colorToken="primary-light">
              {title}
            </Typography>
            <Typography appearance="body-75-02" colorToken="secondary-light">
              {subTitle}
            </Typography>
          </>
        ),
      }}
      endContent={{
        content: (
          <ComposedElement
            size="small"
            containerShape="square"
            icon={{ source: NavRight.Outline }}
            container={{ styles: { backgroundColor: colorPalette.color_01[80] } }}
          />
        ),
      }}
    />
  );
};

/** Where the bank's app helps to put money aside, for a customer who hasn't done so yet. */
export const SavedInvestedEmptyStatePage = () => {
  const { t } = useTranslation();
  useFocusEffect(useCallback(() => DmmFirebaseScreenEventsCreators.widgetSavings(), []));
  const { goToSavingsPage, goToNestraPage, goToInvestmentsPage } = NativeBridgeNavigation;
  return (
    <ContainerWhiteGrow>
      <HeaderBase iconLeft />
      <ScrollView>
        <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', pv: 's7', gap: 's6' }}>
          <Box sx={{ mb: 's4' }} styles={{ flexDirection: 'column' }}>
            <TitleInfo title={t(`${TEXTS}.title`)} />
          </Box>
          <SavedInvestedEmptyStateCard
            icon={Saving.Outline}
            title={t(`${TEXTS}.card1Title`)}
            subTitle={t(`${TEXTS}.card1SubTitle`)}
            onPress={goToSavingsPage}
          />
          <SavedInvestedEmptyStateCard
            icon={Nestra.Outline}
            title={t(`${TEXTS}.card2Title`)}
            subTitle={t(`${TEXTS}.card2SubTitle`)}
            onPress={goToNestraPage}
          />
          <SavedInvestedEmptyStateCard
            icon={InvestSaving.Outline}
            title={t(`${TEXTS}.card3Title`)}
            subTitle={t(`${TEXTS}.card3SubTitle`)}
            onPress={goToInvestmentsPage}
          />
        </Box>
      </ScrollView>
    </ContainerWhiteGrow>
  );
};
