import { Box } from '@component-factory/base';
import { ComposedElement, Link, Typography } from '@component-factory/components';
import { Lightning, TextB } from '@component-factory/icons/solenne';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { ContainerWhiteGrow } from '@vantor/core/screen-kit';
import { noop } from 'es-toolkit';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { HeaderBase } from '#components/header/HeaderBase.tsx';
import { ButtonInterstitial } from './ButtonInterstitial.tsx';
import { useInterstitial } from './useInterstitial.ts';

const InterstitialItemQx = ({ title, subTitle }: { title: string; subTitle: string }) => (
  <Box sx={{ gap: 's6', mh: 's7' }}>
    <ComposedElement size="small" icon={{ source: Lightning.Outline, svgProps: { fill: 'color_02.100' } }} />
    <Box styles={{ flexDirection: 'column', flex: 1 }}>
      <Typography appearance="subtitle-200-01" fontWeight="extraStrong">
        {title}
      </Typography>
      <Typography appearance="body-200-01" colorToken="secondary-02-light">
        {subTitle}
      </Typography>
    </Box>
  </Box>
);

const InterstitialItemsQx = () => {
  const items = useTranslation().t('DMM.interstitial.arrayOfItems', { returnObjects: true });
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ gap: 's7' }}>
      {items.map((item) => (
        <InterstitialItemQx key={item.title} {...item} />
      ))}
    </Box>
  );
};

const Help = () => (
  <Link
    appearance="primary"
    size="medium"
    startContent={TextB.Outline}
    middleContent={useTranslation().t('DMM.interstitial.link')}
    onPress={() => void NativeBridgeNavigation.goToContactsPage().catch(noop)}
  />
);

const leave = () => {
  DmmFirebaseActionEventsCreators.start.back();
  NativeBridgeNavigation.dismiss();
};

export const InterstitialPageQx = () => {
  const { t } = useTranslation();
  useInterstitial();
  return (
    <ContainerWhiteGrow>
      <HeaderBase iconLeft onPressLeft={leave} />
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <Box styles={{ flexDirection: 'column' }} sx={{ pt: 's8', gap: 's8' }}>
          <Typography appearance="body-600-02" sx={{ mh: 's7' }}>
            {t('DMM.interstitial.title')}
          </Typography>
          <InterstitialItemsQx />
        </Box>
        <Box styles={{ flexDirection: 'column', alignItems: 'center' }} sx={{ gap: 's7', pv: 's7', ph: 's7' }}>
          <Typography appearance="microcopy-100-01" colorToken="secondary-02-light" textAlign="center">
            {t('DMM.interstitial.disclaimer')}
          </Typography>
          <Help />
          <ButtonInterstitial />
        </Box>
      </ScrollView>
    </ContainerWhiteGrow>
  );
};

const styles = StyleSheet.create({ content: { flexGrow: 1, justifyContent: 'space-between' } });
