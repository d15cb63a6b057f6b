import { Check, Lamp } from '@component-factory/icons/aurelle';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { BannerTipAlert } from './BannerTipAlert.tsx';
import { BannerTipCard } from './BannerTipCard.tsx';

export interface BannerTipProps {
  /** Of its texts. */
  name: 'bannerTipEditGoal' | 'bannerTipEditImage' | 'bannerAddAmount' | 'bannerTipEditSpendingFund' | 'emergencyFundTip';
  /** Told to the customer, where the tip is about it. */
  spendingsMultiplier?: number;
  handlePressButton: () => void;
  handleCloseBanner: () => void;
}

const HINT = { icon: Lamp.Outline, iconColor: 'color_02.100' } as const;
const REACHED = { icon: Check.Fill, iconColor: 'color_01.50', iconBackground: 'color_02.100' } as const;

const BannerTipTvq = ({ name, spendingsMultiplier, handlePressButton: onPress, handleCloseBanner }: BannerTipProps) => {
  const { t } = useTranslation();
  const isReached = name === 'emergencyFundTip';
  return (
    <BannerTipCard
      {...(isReached ? REACHED : HINT)}
      headerTitle={t(isReached ? 'nestra.manageGoal.alert.success' : 'nestra.manageGoal.tipTitle')}
      contentText={t(`nestra.manageGoal.${name}.text`, { spendingsMultiplier })}
      button={{ text: t(`nestra.manageGoal.${name}.button`, { spendingsMultiplier }), onPress }}
      handleCloseBanner={handleCloseBanner}
    />
  );
};

const BannerTipQx = ({ name, spendingsMultiplier, handlePressButton, handleCloseBanner }: BannerTipProps) => {
  const { t } = useTranslation();
  return (
    <BannerTipAlert
      titleText={t(`nestra.manageGoal.${name}.title`, { spendingsMultiplier })}
      infoText={t(`nestra.manageGoal.${name}.text`, { spendingsMultiplier })}
      linkText={t(`nestra.manageGoal.${name}.button`, { spendingsMultiplier })}
      handleClickLink={handlePressButton}
      handleCloseTip={handleCloseBanner}
    />
  );
};

/** Proposes something that the customer can do for the vault. */
export const BannerTip = withMultiApp({ tvq: BannerTipTvq, qx: BannerTipQx });
