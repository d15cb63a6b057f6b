import { useIsMounted } from '@vantor/core/screen-kit';
import { Keyboard } from 'react-native';
import { NestraAuthenticationBlock, type NestraAuthenticationBlockProps } from '#confirmation/NestraAuthenticationBlock.tsx';
import { TransactionType } from '#enums/TransactionType.ts';
import { Refusal } from '#service/ChangeOutcome.ts';
import { tellRefusal } from '#service/tellRefusal.ts';

export interface TermsAuthenticationStepProps extends Pick<NestraAuthenticationBlockProps, 'onValidate'> {
  /** The customer has closed the drawer, or an error. */
  onClose: () => void;
}

export const TermsAuthenticationStep = ({ onValidate, onClose }: TermsAuthenticationStepProps) => {
  const isMounted = useIsMounted();
  /** The block tells why something isn't done, unless it has been closed meanwhile. */
  const validate: typeof onValidate = async (confirmation) => {
    try {
      return await onValidate(confirmation);
    } catch (error) {
      if (!isMounted() && error instanceof Refusal) tellRefusal(error);
      throw error;
    }
  };
  return (
    <NestraAuthenticationBlock
      transactionType={TransactionType.SubscribeProduct}
      onValidate={validate}
      onError={onClose}
      onPressNumNotCorrect={() => Keyboard.dismiss()}
    />
  );
};
