import { Box } from '@component-factory/base';
import { ComposableTypography, ComposedElement, useActionLabels } from '@component-factory/components';
import { NavClose } from '@component-factory/icons/aurelle';
import { InterstitialContainer } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useDispatch, useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { HeaderBase } from '#components/header/HeaderBase.tsx';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { DMMActions } from '#state/actions.ts';
import { getIsCustomerToOnBoard } from '#state/base/selectors.ts';
import { goToAccounts } from '../leaving/goToAccounts.ts';
import { useHiddenBottomBar } from '../leaving/useHiddenBottomBar.ts';
import { ButtonInterstitial } from './ButtonInterstitial.tsx';
import { CardAnimation } from './CardAnimation.tsx';
import { ListDetails } from './ListDetails.tsx';
import { useInterstitial } from './useInterstitial.ts';

const events = DmmFirebaseActionEventsCreators.start;

const Header = () => {
  const dispatch = useDispatch();
  const { navigate } = useDmmNavigation();
  const labels = useActionLabels();
  const isToOnBoard = useSelector(getIsCustomerToOnBoard);
  const back = () => {
    events.back();
    navigate(DMMPaths.DMM_SETUP_ON_BOARDING);
  };
  const close = () => {
    events.close();
    if (isToOnBoard) dispatch(DMMActions.base.updateOnBoardingFlagRequest(false));
    goToAccounts();
  };
  return (
    <HeaderBase
      variant="dark"
      iconLeft={isToOnBoard}
      onPressLeft={back}
      contentRight={
        <ComposedElement
          size="xxSmall"
          icon={{ source: NavClose.Outline, svgProps: { fill: 'color_01.50' } }}
          accessibility={{ accessibilityLabel: labels.close }}
          onPress={close}
        />
      }
    />
  );
};

/** The light sheet on which all but the cards stands. */
const LayerBackground = () => <Box styles={styles.layer} sx={{ bg: 'color_01.50' }} />;

export const InterstitialPageTvq = () => {
  const { t } = useTranslation();
  useInterstitial();
  useHiddenBottomBar('Interstetial');
  return (
    <InterstitialContainer>
      <Header />
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <LayerBackground />
        <CardAnimation />
        <Box styles={{ flexDirection: 'column' }} sx={{ mt: 's5', mh: 's7' }}>
          <ComposableTypography
            text={t('DMM.onboarding.interstitial.title')}
            textAlign="center"
            baseProps={{ appearance: 'headline-75-04' }}
            tags={{ b: { appearance: 'headline-75-02' } }}
          />
        </Box>
        <View style={styles.details}>
          <ListDetails />
        </View>
        <SafeAreaView edges={['bottom']} style={styles.button}>
          <ButtonInterstitial />
        </SafeAreaView>
      </ScrollView>
    </InterstitialContainer>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  layer: { position: 'absolute', top: 183, right: 0, bottom: 0, left: 0 },
  details: { marginTop: 44 },
  button: { flexGrow: 1, justifyContent: 'flex-end', marginTop: 80, marginBottom: 32 },
});
