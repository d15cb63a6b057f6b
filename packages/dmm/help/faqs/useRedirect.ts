import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { RequestState } from '#constants/RequestState.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getSubscriptions, getSubscriptionsRequestState } from '#state/subscriptions/selectors.ts';
import { RedirectActionTypeEnum } from './RedirectActionTypeEnum.ts';

const { DMM_SETTINGS_ACCOUNTS, DMM_SETTINGS_DATE, DMM_SUBSCRIPTION_EMPTY_STATE, DMM_SUBSCRIPTIONS_LIST } = DMMPaths;

/** Until the subscriptions have come, nobody knows that there are none. */
const selectHasNoSubscriptions = (state: DmmRootState) =>
  getSubscriptionsRequestState(state) === RequestState.SUCCESS && getSubscriptions(state).length === 0;

/** The link from an answer to the page where the customer can act on it; nothing when there is no such page. */
export const useRedirect = (redirectActionType: string) => {
  const { t } = useTranslation();
  const { navigate, canOpen } = useDmmNavigation();
  const subscriptions = useSelector(selectHasNoSubscriptions) ? DMM_SUBSCRIPTION_EMPTY_STATE : DMM_SUBSCRIPTIONS_LIST;

  const linkTo = (route: typeof DMM_SETTINGS_ACCOUNTS | typeof DMM_SETTINGS_DATE | typeof subscriptions, text: string) =>
    canOpen(route)
      ? {
          text,
          open: () => {
            DmmFirebaseActionEventsCreators.faqs.redirect(text);
            navigate(route);
          },
        }
      : undefined;
  switch (redirectActionType) {
    case RedirectActionTypeEnum.UPDATE_PAYMENT_DAY:
      return linkTo(DMM_SETTINGS_DATE, t('DMM.faqs.changeDay'));
    case RedirectActionTypeEnum.UPDATE_ACCOUNTS:
      return linkTo(DMM_SETTINGS_ACCOUNTS, t('DMM.faqs.accounts'));
    case RedirectActionTypeEnum.SUBSCRIPTIONS:
      return linkTo(subscriptions, t('DMM.faqs.subscriptions'));
    default:
      return undefined;
  }
};
