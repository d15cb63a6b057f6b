import type { Confirmation } from '@vantor/business-kit/credentials';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { EventLabelAuthenticationType, NestraFirebaseActionEventsCreators } from '#analytics/index.ts';
import { toProof } from '#confirmation/toProof.ts';
import { useAuthorisedChange } from '#confirmation/useAuthorisedChange.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { NestraService } from '#service/NestraService.ts';
import { NestraActions } from '#state/nestraSlice.ts';

const { confirm } = NestraFirebaseActionEventsCreators.termsAndConditionsAuth;
const tellConfirmation = ({ credentialType }: Confirmation) => {
  if (credentialType === 'Sms') confirm(EventLabelAuthenticationType.SMS);
  if (credentialType === 'MultiChannelPositions') confirm(EventLabelAuthenticationType.MULTI_CHANNEL_POSITIONS);
};

interface Subscription {
  accountId: number;
  ensureAccepted: () => Promise<void>;
  onSubscribed: () => void;
}

/** Gives an account its vaults, for a customer who has authenticated. */
export const useSubscription = ({ accountId, ensureAccepted, onSubscribed }: Subscription) => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { goToDashboard } = useNestraNavigation();
  const { change, isRunning } = useAuthorisedChange();

  const send = async (confirmation: Confirmation) => {
    await ensureAccepted();
    tellConfirmation(confirmation);
    const proof = { ...toProof(confirmation), hasAcceptedDocumentation: true };
    return NestraService.subscribeServiceOperation({ accountId, ...proof });
  };
  /** For the authentication's `onValidate`. */
  const subscribe = (confirmation: Confirmation) =>
    change({
      send: () => send(confirmation),
      settle: () => {
        dispatch(NestraActions.updateSubscribedAccount(accountId));
        onSubscribed();
      },
      leave: () => goToDashboard({ isFirstTime: true }),
      // The flow starts anew, as the account's state wants it.
      lookUp: () => dispatch(NestraActions.getInitOperationRequest({ accountId })),
      description: t('nestra.onboarding.termsAndConditions.unknownOutcome.description'),
      button: t('nestra.onboarding.termsAndConditions.unknownOutcome.button'),
    });
  return { subscribe, isSubscribing: isRunning };
};
