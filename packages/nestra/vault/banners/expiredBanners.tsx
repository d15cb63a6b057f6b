import { Box, useCurrencyFormatter } from '@component-factory/base';
import { Exclamation } from '@component-factory/icons/aurelle';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { BannerExpandable } from './BannerExpandable.tsx';
import { BannerExpandableHeader } from './BannerExpandableHeader.tsx';
import { BannerTipAlert } from './BannerTipAlert.tsx';

interface Buttons {
  handlePressButton?: () => void;
}

interface WithMoneyProps extends Buttons {
  amountToAdd: number;
  handlePressLink?: () => void;
}

const WARNING = { icon: Exclamation.Fill, color: 'color_04.100' } as const;

const WithMoneyTvq = ({ amountToAdd, handlePressButton: onPress, handlePressLink }: WithMoneyProps) => {
  const { t } = useTranslation();
  const format = useCurrencyFormatter();
  return (
    <BannerExpandable
      headerTitle={t('nestra.manageGoal.alert.warning')}
      headerIconLeft={WARNING}
      contentText={t('nestra.manageGoal.bannerGoalExpired.text', { amountToAdd: format(amountToAdd) })}
      button={onPress && { text: t('nestra.manageGoal.bannerGoalExpired.mainButton'), onPress }}
      link={handlePressLink && { middleContent: t('nestra.manageGoal.bannerGoalExpired.link'), onPress: handlePressLink }}
    />
  );
};

const WithMoneyQx = ({ amountToAdd, handlePressLink }: WithMoneyProps) => {
  const { t } = useTranslation();
  const format = useCurrencyFormatter();
  return (
    <BannerTipAlert
      titleText={t('nestra.manageGoal.bannerGoalExpired.title')}
      infoText={t('nestra.manageGoal.bannerGoalExpired.text', { amountToAdd: format(amountToAdd) })}
      linkText={t('nestra.manageGoal.bannerGoalExpired.link')}
      handleClickLink={handlePressLink}
    />
  );
};

/** The account holds what is missing. */
export const BannerGoalExpiredWithMoney = withMultiApp({ tvq: WithMoneyTvq, qx: WithMoneyQx });

const WithoutEnoughMoneyTvq = ({ handlePressButton: onPress }: Buttons) => {
  const { t } = useTranslation();
  return (
    <BannerExpandable
      headerTitle={t('nestra.manageGoal.alert.warning')}
      headerIconLeft={WARNING}
      contentText={t('nestra.manageGoal.bannerGoalExpiredWithoutEnoughMoney.text')}
      button={onPress && { text: t('nestra.manageGoal.bannerGoalExpiredWithoutEnoughMoney.mainButton'), onPress }}
    />
  );
};

const WithoutEnoughMoneyQx = ({ handlePressButton }: Buttons) => {
  const { t } = useTranslation();
  return (
    <BannerTipAlert
      titleText={t('nestra.manageGoal.bannerGoalExpiredWithoutEnoughMoney.title')}
      infoText={t('nestra.manageGoal.bannerGoalExpiredWithoutEnoughMoney.text')}
      linkText={t('nestra.manageGoal.bannerGoalExpiredWithoutEnoughMoney.mainButton')}
      handleClickLink={handlePressButton}
    />
  );
};

export const BannerGoalExpiredWithoutEnoughMoney = withMultiApp({ tvq: WithoutEnoughMoneyTvq, qx: WithoutEnoughMoneyQx });

const SimpleTvq = () => (
  <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's6', mb: 's7' }}>
    <BannerExpandableHeader isAlone headerTitle={useTranslation().t('nestra.manageGoal.alert.warning')} iconLeft={WARNING} />
  </Box>
);
const SimpleQx = () => <BannerTipAlert infoText={useTranslation().t('nestra.manageGoal.alert.warning')} />;

/** Nothing is missing, or nobody knows how much. */
export const BannerGoalExpiredSimple = withMultiApp({ tvq: SimpleTvq, qx: SimpleQx });
