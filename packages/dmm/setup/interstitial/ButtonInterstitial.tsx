import { useModalContext, withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { ButtonApp } from '#components/button-app/ButtonApp.tsx';
import { RequestState } from '#constants/RequestState.ts';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { getAccountsRequestState } from '#state/accounts/selectors.ts';
import { DMMActions } from '#state/actions.ts';
import { getAction, getIsCustomerToOnBoard } from '#state/base/selectors.ts';
import { goToAccountsSoon } from '../leaving/goToAccounts.ts';
import { nextStep } from '../nextStep.ts';

const { accounts, base } = DMMActions;

const ButtonInterstitialCore = ({ text }: { text: string }) => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { navigate } = useDmmNavigation();
  const { openModalError } = useModalContext();
  const action = useSelector(getAction);
  const isToOnBoard = useSelector(getIsCustomerToOnBoard);
  const lacksAccounts = useSelector(getAccountsRequestState) === RequestState.ERROR;

  const leave = () => {
    DmmFirebaseScreenEventsCreators.genericError();
    goToAccountsSoon();
  };
  const start = () => {
    DmmFirebaseActionEventsCreators.start.continue();
    if (!action) return;
    if (isToOnBoard) dispatch(base.updateOnBoardingFlagRequest(false));
    if (action === GetDmmAction.SETUP_ACCOUNT && lacksAccounts) {
      openModalError(t('DMM.errorModal.gettingAccounts.title'), t('DMM.errorModal.gettingAccounts.button'), leave);
      dispatch(accounts.getAccountsRequest()); // whoever comes back finds them
    }
    navigate(nextStep[action]);
  };
  return (
    <ButtonApp fixedWidth variant="light" size="xLarge" onPress={start}>
      {text}
    </ButtonApp>
  );
};

const ButtonInterstitialTvq = () => <ButtonInterstitialCore text={useTranslation().t('DMM.onboarding.interstitial.buttonText')} />;
const ButtonInterstitialQx = () => <ButtonInterstitialCore text={useTranslation().t('DMM.interstitial.buttonText')} />;

export const ButtonInterstitial = withMultiApp({ tvq: ButtonInterstitialTvq, qx: ButtonInterstitialQx });
