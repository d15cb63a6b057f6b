import { Exclamation } from '@component-factory/icons/aurelle';
import { type NavigationAction, useIsFocused, useNavigation, usePreventRemove } from '@react-navigation/native';
import { useModalContext, useThrottleCallback } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';

interface LeaveGuard {
  /** There is something to lose. */
  isOn: boolean;
  title: string;
  onStay: () => void;
  onLeave: () => void;
}

/** Asks before the customer leaves a page, by whatever way, while it is in front. */
export const useLeaveGuard = ({ isOn, title, onStay, onLeave }: LeaveGuard): void => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { openModal, closeModal } = useModalContext();
  const { callback: stay } = useThrottleCallback(() => {
    onStay();
    closeModal();
  });
  const { callback: leave } = useThrottleCallback((action: NavigationAction) => {
    onLeave();
    closeModal(true);
    navigation.dispatch(action);
  });
  usePreventRemove(isOn && isFocused, ({ data: { action } }) =>
    openModal({
      title,
      icon: Exclamation.Outline,
      primaryButton: { label: t('DMM.settingsAccounts.exitModal.button'), onPress: stay },
      secondaryButton: { label: t('DMM.settingsAccounts.exitModal.link'), onPress: () => leave(action) },
    }),
  );
};
