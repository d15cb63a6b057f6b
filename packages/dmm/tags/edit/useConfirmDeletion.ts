import type { IconForm } from '@component-factory/base';
import { Lightning } from '@component-factory/icons/solenne';
import { createLook, useModalContext } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';

const TEXTS = 'DMM.tags.modals.deleteTagModal';
/** Without one of its own, the brand's usual. */
const useIcon = createLook<IconForm | undefined>({ tvq: undefined, qx: Lightning.Outline });

/** Asks before a tag is deleted. */
export const useConfirmDeletion = () => {
  const { t } = useTranslation();
  const { openModal, closeModal } = useModalContext();
  const icon = useIcon();

  return (tagName: string, remove: () => void) => {
    DmmFirebaseActionEventsCreators.editTags.deleteTag();
    DmmFirebaseScreenEventsCreators.deleteTag();
    openModal({
      icon,
      title: t(`${TEXTS}.title`, { tagName }),
      description: t(`${TEXTS}.description`),
      primaryButton: {
        label: t(`${TEXTS}.primaryButton`),
        onPress: () => {
          DmmFirebaseActionEventsCreators.deleteTag.confirm();
          remove();
          closeModal();
        },
      },
      secondaryButton: {
        label: t(`${TEXTS}.secondaryButton`),
        onPress: () => {
          DmmFirebaseActionEventsCreators.deleteTag.cancel();
          closeModal();
        },
      },
    });
  };
};
