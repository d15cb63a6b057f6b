import { AuthErrorType, type AuthRequestError, type SimpleCredentialType } from '@vantor/business-kit/credentials';
import { useIsMounted, useShowEnd } from '@vantor/core/screen-kit';
import { SecurityValidation } from '@vantor/core/security';
import type { ComponentProps, ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { useSelectedAccountId } from '#components/useSelectedAccountId.ts';
import type { TransactionType } from '#enums/TransactionType.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { Refusal } from '#service/ChangeOutcome.ts';
import { NestraService } from '#service/NestraService.ts';
import { tellRefusal } from '#service/tellRefusal.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { selectAccountsWithNestra } from '#state/selectors.ts';
import { useClosingCheck } from '#vault-changes/useClosingCheck.ts';

type KitProps = ComponentProps<typeof SecurityValidation>;

export interface NestraAuthenticationBlockProps extends Pick<KitProps, 'onValidate' | 'onFocus' | 'confirmationButtonText'> {
  /** What the customer authorises. */
  transactionType: TransactionType;
  transactionAmount?: number;
  /** Awaited before each request for a code, which may count only for what the service holds ready by then. */
  getReady?: () => Promise<void>;
  /** Shows only a disabled button, and asks the service for nothing yet. */
  showPlaceholderButton?: boolean;
  /** Above that button. */
  description?: string;
  /** For a way to authenticate that has no view. */
  loadingCredententialTypeComponent?: ReactNode;
  /** The customer has closed the error that the block told. */
  onError?: (error: AuthRequestError) => void;
  onPressNumNotCorrect?: () => void;
  /** Told the phone number, or the positions in one text. */
  handleLabelToDisplay?: (label: string) => void;
}

/** Has the customer authenticate for an operation, which `onValidate` then sends. */
export const NestraAuthenticationBlock = ({
  transactionType: transaction,
  transactionAmount,
  getReady,
  showPlaceholderButton,
  description,
  loadingCredententialTypeComponent,
  onError,
  onPressNumNotCorrect,
  handleLabelToDisplay,
  onValidate,
  ...shared
}: NestraAuthenticationBlockProps) => {
  const accountId = useSelectedAccountId();
  const hasDashboard = useSelector((state: NestraRootState) => selectAccountsWithNestra(state).length > 0);
  const { goToDashboard } = useNestraNavigation();
  const isMounted = useIsMounted();
  const checkClosing = useClosingCheck();

  const getDetail = async (credentialType: SimpleCredentialType) => {
    await getReady?.();
    if (!isMounted()) return {}; // who has left is sent no code
    const answer = await NestraService.aliasAuthenticationMessage({ transaction, credentialType, transactionAmount, accountId });
    return { phoneNumber: answer.labelToDisplay, multiChannelPositions: answer.multiChannelPositions };
  };
  /** Whatever is typed, a lost operation can't be confirmed: the flow tells that, and starts again. */
  const validate: typeof onValidate = async (confirmation) => {
    try {
      return await onValidate(confirmation);
    } catch (error) {
      const isLost = error instanceof Refusal && error.code === AuthErrorType.NoProcessInCache && hasDashboard;
      if (!isLost) throw error;
      tellRefusal(error);
      return false;
    }
  };
  const closeError = async (error: AuthRequestError) => {
    onError?.(error);
    if (error.code !== AuthErrorType.NoProcessInCache) await checkClosing();
    else if (hasDashboard && isMounted()) goToDashboard();
  };
  return (
    <SecurityValidation
      {...shared}
      hasOneCode
      onValidate={validate}
      onComplete={useShowEnd()}
      showPlaceholder={showPlaceholderButton}
      placeholderDescription={description}
      loadingCredentialTypeComponent={loadingCredententialTypeComponent}
      onGetAuthenticationType={() => NestraService.aliasAuthenticationType({ transaction })}
      onGetAuthenticationDetail={getDetail}
      onCloseErrorModal={(error) => void closeError(error)}
      onPressPhoneNumberIncorrect={onPressNumNotCorrect}
      onLabelToDisplayChange={handleLabelToDisplay}
    />
  );
};
