import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { Animations } from '#components/animations/Animations.ts';
import { SetupTransitionCore } from './SetupTransitionCore.tsx';
import { TransitionStage } from './SetupTransitionStep.ts';

const { STARTED, GOING_ON, TAKING_LONG, NOTIFIED, LEFT } = TransitionStage;

const SetupTransitionPageTvq = () => {
  const { t } = useTranslation();
  const sorting = Animations.getSetupSortingTvq();
  const notification = Animations.getSetupNotificationTvq();
  const notified = { icon: notification, text: t('DMM.setupTransition.arrayOfItems.3.title'), hasCloseIcon: true };
  return (
    <SetupTransitionCore
      transitions={{
        [STARTED]: { icon: sorting, text: t('DMM.setupTransition.arrayOfItems.0.title') },
        [GOING_ON]: { icon: sorting, text: t('DMM.setupTransition.arrayOfItems.1.title') },
        [TAKING_LONG]: {
          icon: notification,
          text: t('DMM.setupTransition.arrayOfItems.2.title'),
          hasCloseIcon: true,
          hasButtons: true,
        },
        [NOTIFIED]: notified,
        [LEFT]: notified,
      }}
      textAppearance="headline-100-02"
      firstButtonText={t('DMM.setupTransition.arrayOfItems.2.firstButton')}
      secondButtonText={t('DMM.setupTransition.arrayOfItems.2.secondButton')}
      lottie={{ width: 150 }}
      secondButtonLook={{ appearance: 'primary', variant: 'dark' }}
      hasFooter
    />
  );
};

const SetupTransitionPageQx = () => {
  const { t } = useTranslation();
  const updating = { icon: Animations.getSetupSortingQx(), text: t('DMM.setupTransitionQx.firstStep.title') };
  const asking = { icon: Animations.getSetupNotificationQx(), text: t('DMM.setupTransitionQx.secondStep.title'), hasButtons: true };
  return (
    <SetupTransitionCore
      transitions={{
        [STARTED]: updating,
        [GOING_ON]: asking,
        [TAKING_LONG]: asking,
        [NOTIFIED]: updating,
        [LEFT]: { ...updating, hasCloseIcon: true },
      }}
      textAppearance="subtitle-200-01"
      firstButtonText={t('DMM.setupTransitionQx.secondStep.buttonYes')}
      secondButtonText={t('DMM.setupTransitionQx.secondStep.buttonNo')}
      lottie={{ width: 275, height: 150 }}
      secondButtonLook={{ appearance: 'outline' }}
    />
  );
};

/** Has the server prepare the dashboard, and offers to tell the customer when that takes long. */
export const SetupTransitionPage = withMultiApp({ tvq: SetupTransitionPageTvq, qx: SetupTransitionPageQx });
