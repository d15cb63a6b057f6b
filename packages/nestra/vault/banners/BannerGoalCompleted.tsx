import { Check } from '@component-factory/icons/aurelle';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { BannerExpandable } from './BannerExpandable.tsx';
import { BannerTipAlert } from './BannerTipAlert.tsx';

interface BannerGoalCompletedProps {
  /** Moves the money to the account. */
  handlePressButton?: () => void;
  /** That is being prepared. */
  isRunning: boolean;
}

const useTexts = () => {
  const { t } = useTranslation();
  return {
    title: t('nestra.manageGoal.bannerGoalCompleted.title'),
    text: t('nestra.manageGoal.bannerGoalCompleted.text'),
    button: t('nestra.manageGoal.bannerGoalCompleted.mainButton'),
  };
};

const BannerGoalCompletedTvq = ({ handlePressButton: onPress, isRunning }: BannerGoalCompletedProps) => {
  const { title, text, button } = useTexts();
  return (
    <BannerExpandable
      headerTitle={title}
      headerIconLeft={{ icon: Check.Fill, color: 'color_02.100' }}
      contentText={text}
      button={onPress && { text: button, onPress, isRunning }}
    />
  );
};

const BannerGoalCompletedQx = ({ handlePressButton, isRunning }: BannerGoalCompletedProps) => {
  const { title, text, button } = useTexts();
  return <BannerTipAlert titleText={title} infoText={text} linkText={button} handleClickLink={handlePressButton} isRunning={isRunning} />;
};

/** The goal is reached, and its money is still there. */
export const BannerGoalCompleted = withMultiApp({ tvq: BannerGoalCompletedTvq, qx: BannerGoalCompletedQx });
