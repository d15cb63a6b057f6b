import { useHandler } from '@component-factory/base';
import { useModalContext, usePreventBack } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import Animated, { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { HeaderBase } from '#components/header/HeaderBase.tsx';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { DETAIL_TITLE_HEIGHT, OPACITY_TRAVEL } from '#widgets/saved-invested/constants.ts';
import { useMarkViewed } from './useMarkViewed.ts';

const events = DmmFirebaseActionEventsCreators.offCycleTransactionsList;

interface OffCycleTransactionHeaderProps {
  scrollY: SharedValue<number>;
  /** The transactions move even when the customer leaves. */
  isMoving: boolean;
}

/** Asks before the page is left without moving a transaction. */
const useLeave = (isMoving: boolean) => {
  const { t } = useTranslation();
  const { goBack } = useDmmNavigation();
  const { openModal, closeModal } = useModalContext();
  const markViewed = useMarkViewed();
  const confirm = () => {
    closeModal();
    events.modalExit();
    markViewed();
    goBack();
  };
  const stay = () => {
    events.back();
    closeModal();
  };
  return useHandler(() => {
    events.listClose();
    if (isMoving) {
      goBack();
      return;
    }
    openModal({
      title: t('DMM.offCycleTransactions.exitModal.title'),
      description: t('DMM.offCycleTransactions.exitModal.subtitle'),
      primaryButton: { label: t('DMM.offCycleTransactions.exitModal.button'), onPress: confirm },
      secondaryButton: { label: t('DMM.offCycleTransactions.exitModal.cancel'), onPress: stay },
    });
  });
};

/** The way out of the page; its title comes when the large one has left. */
export const OffCycleTransactionHeader = ({ scrollY, isMoving }: OffCycleTransactionHeaderProps) => {
  const { t } = useTranslation();
  const leave = useLeave(isMoving);
  usePreventBack({ onBackAction: leave });
  const coming = useAnimatedStyle(() => ({
    opacity: interpolate(scrollY.value, [DETAIL_TITLE_HEIGHT, DETAIL_TITLE_HEIGHT + OPACITY_TRAVEL], [0, 1], Extrapolation.CLAMP),
    transform: [{ translateY: interpolate(scrollY.value, [0, DETAIL_TITLE_HEIGHT], [DETAIL_TITLE_HEIGHT, 0], Extrapolation.CLAMP) }],
  }));
  return (
    <View>
      <Animated.View style={[styles.title, coming]}>
        <HeaderBase title={t('DMM.offCycleTransactions.list.header')} />
      </Animated.View>
      <HeaderBase iconRight onPressRight={leave} />
    </View>
  );
};

const styles = StyleSheet.create({ title: { position: 'absolute', top: 0, left: 0, right: 0 } });
