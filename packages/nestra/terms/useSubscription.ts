import type { Confirmation } from '@vantor/business-kit/credentials';
import { useOperationLock } from '@vantor/core/navigation';
import { useModalContext } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { EventLabelAuthenticationType, NestraFirebaseActionEventsCreators } from '#analytics/index.ts';
import { toProof } from '#confirmation/toProof.ts';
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

/** Gives an account its vaults, for a customer who has authenticated. The page is held meanwhile. */
export const useSubscription = ({ accountId, ensureAccepted, onSubscribed }: Subscription) => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { goToDashboard } = useNestraNavigation();
  const { openInfoModal } = useModalContext();
  const { isHeld, hold, release } = useOperationLock();

  /** The flow starts anew, as the account's state wants it. */
  const lookUp = () => dispatch(NestraActions.getInitOperationRequest({ accountId }));
  const tellUnknown = () =>
    openInfoModal({
      title: t('nestra.unknownOutcome.title'),
      description: t('nestra.onboarding.termsAndConditions.unknownOutcome.description'),
      primaryButton: { label: t('nestra.onboarding.termsAndConditions.unknownOutcome.button'), onPress: lookUp },
    });
  const send = async (confirmation: Confirmation) => {
    await ensureAccepted();
    tellConfirmation(confirmation);
    const proof = { ...toProof(confirmation), hasAcceptedDocumentation: true };
    return NestraService.subscribeServiceOperation({ accountId, ...proof });
  };

  /** For the authentication's `onValidate`. */
  const subscribe = async (confirmation: Confirmation): Promise<true | undefined> => {
    hold();
    try {
      const result = await send(confirmation);
      if (result.outcome === 'refused') throw result.error;
      if (result.outcome === 'unknown') {
        release(tellUnknown);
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
