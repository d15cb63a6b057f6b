import { Exclamation } from '@component-factory/icons/aurelle';
import { useNavigation, usePreventRemoveContext, useRoute } from '@react-navigation/native';
import { useModalContext } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useAfterModal } from '#components/useAfterModal.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';

interface QuitModal {
  title: string;
  description: string;
  /** The button that leaves. */
  quit: string;
  /** The button that stays. */
  back: string;
  /** The customer has decided to leave. */
  onQuit: () => void;
  /** The way out; to the dashboard unless told. */
  leave: () => void;
}

/** Asks whether to leave what isn't saved: a new goal, unless other texts are given. While it is being saved there is nothing to ask. */
export const useQuitModal = (options: Partial<QuitModal> = {}): (() => void) => {
  const { t } = useTranslation();
  const { openInfoModal } = useModalContext();
  const { goToDashboard } = useNestraNavigation();
  const router = useNavigation();
  const isHeld = usePreventRemoveContext().preventedRoutes[useRoute().key]?.preventRemove ?? false;
  const { choose, canAsk } = useAfterModal();

  const {
    title = t('nestra.newGoal.quitModal.title'),
    description = t('nestra.newGoal.quitModal.description'),
    quit = t('nestra.newGoal.quitModal.mainButton'),
    back = t('nestra.newGoal.quitModal.secondaryButton'),
    onQuit,
    leave = () => goToDashboard(),
  } = options;
  const onPress = () => {
    onQuit?.();
    choose(() => router.isFocused() && leave());
  };
  return () => {
    if (isHeld || !canAsk()) return;
    openInfoModal({
      title,
      description,
      icon: Exclamation.Outline,
      primaryButton: { label: quit, onPress },
      secondaryButton: { label: back },
    });
  };
};
