import type { Confirmation } from '@vantor/business-kit/credentials';
import { useOperationLock } from '@vantor/core/navigation';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { EventLabelAuthenticationType, NestraFirebaseActionEventsCreators } from '#analytics/index.ts';
import { toProof } from '#confirmation/toProof.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { NestraService } from '#service/NestraService.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { useUnknownOutcome } from '#vault-changes/useUnknownOutcome.ts';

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

/** Gives an account its vaults, for a customer who has authenticated. The page is held meanwhile. */
export const useSubscription = ({ accountId, ensureAccepted, onSubscribed }: Subscription) => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { goToDashboard } = useNestraNavigation();
  const { tellUnknown, remind } = useUnknownOutcome();
  const { isHeld, hold, release } = useOperationLock();

  /** The flow starts anew, as the account's state wants it. */
  const lookUp = () => dispatch(NestraActions.getInitOperationRequest({ accountId }));
  const send = async (confirmation: Confirmation) => {
    await ensureAccepted();
    tellConfirmation(confirmation);
    const proof = { ...toProof(confirmation), hasAcceptedDocumentation: true };
    return NestraService.subscribeServiceOperation({ accountId, ...proof });
  };

  /** For the authentication's `onValidate`. */
  const subscribe = async (confirmation: Confirmation): Promise<true | undefined> => {
    if (remind()) return undefined;
    hold();
    try {
      const result = await send(confirmation);
      if (result.outcome === 'refused') throw result.error;
      if (result.outcome === 'unknown') {
        const texts = {
          description: t('nestra.onboarding.termsAndConditions.unknownOutcome.description'),
          button: t('nestra.onboarding.termsAndConditions.unknownOutcome.button'),
        };
        release(() => tellUnknown({ ...texts, lookUp }));
        return undefined;
      }
    } catch (error) {
      release();
      throw error;
    }
    dispatch(NestraActions.updateSubscribedAccount(accountId));
    onSubscribed();
    release(() => goToDashboard({ isFirstTime: true }));
    return true;
  };
  return { subscribe, isSubscribing: isHeld };
};
