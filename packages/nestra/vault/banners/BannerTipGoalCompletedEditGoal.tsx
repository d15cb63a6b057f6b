import { Check, Delete } from '@component-factory/icons/aurelle';
import { useTranslation } from 'react-i18next';
import { DisclaimerType } from '#enums/DisclaimerType.ts';
import { useCloseGoalModals } from '#vault/closing/useCloseGoalModals.ts';
import { BannerExpandable } from './BannerExpandable.tsx';
import { useBannerLinks } from './useBannerLinks.ts';
import { useVaultDisclaimer } from './useVaultDisclaimer.ts';

/** The goal is reached and its money has gone where it was meant to. */
export const BannerTipGoalCompletedEditGoal = () => {
  const { t } = useTranslation();
  const { bannerClosed } = useVaultDisclaimer(DisclaimerType.CompletedGoalTransferredFunds);
  const { editGoal } = useBannerLinks();
  const openModal = useCloseGoalModals();
  if (bannerClosed) return null;
  return (
    <BannerExpandable
      headerTitle={t('nestra.manageGoal.bannerTipGoalCompletedEditGoal.title')}
      headerIconLeft={{ icon: Check.Fill, color: 'color_02.100' }}
      contentText={t('nestra.manageGoal.bannerTipGoalCompletedEditGoal.text')}
      button={editGoal && { text: t('nestra.manageGoal.bannerTipGoalCompletedEditGoal.mainButton'), onPress: editGoal }}
      link={{
        startContent: Delete.Outline,
        middleContent: t('nestra.manageGoal.bannerTipGoalCompletedEditGoal.secondaryButton'),
        onPress: openModal,
      }}
    />
  );
};
