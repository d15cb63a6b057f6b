import { useModalContext } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';

const TEXTS = 'DMM.tags.modals.maxTags';

/** Tells that there is no room for another tag, and leads to those that could go. */
export const useTellMaximum = (maxTags: number) => {
  const { t } = useTranslation();
  const { openModal, closeModal } = useModalContext();
  const { navigate, canOpen } = useDmmNavigation();

  const cancel = { label: t(`${TEXTS}.secondaryButton`), onPress: () => closeModal() };
  const seeTags = () => {
    closeModal();
    navigate(DMMPaths.DMM_EDIT_TAGS);
  };
  return () =>
    openModal({
      title: t(`${TEXTS}.title`, { maxTags }),
      description: t(`${TEXTS}.description`),
      ...(canOpen(DMMPaths.DMM_EDIT_TAGS)
        ? { primaryButton: { label: t(`${TEXTS}.primaryButton`), onPress: seeTags }, secondaryButton: cancel }
        : { primaryButton: cancel }),
    });
};
