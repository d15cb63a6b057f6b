/*
 * Puts the host's biometrics into the kit's block for confirming an operation. The kind of
 * biometrics comes from the user's state, and the check itself from `authenticate`, which turns
 * the host's answer into a `BioAuthResult` or rejects.
 */
import { AuthenticatorBlock, type AuthenticatorBlockProps, type BioAuthResult } from '@vantor/business-kit/authenticator';
import { useSelector } from 'react-redux';
import { NativeModuleAuthentication } from '#bridges/hostModules.ts';
import { AuthenticatorBioType } from '#state/AuthenticatorBioType.ts';
import type { UserRootState } from '#state/CoreRootState.ts';
import { isRecord } from '#utilities/isRecord.ts';

/** The host's own check of who holds the phone. */
const authenticate = async (): Promise<BioAuthResult> => {
  const answer = await NativeModuleAuthentication?.authenticate();
  // The host may answer with JSON text or with an object. Text that doesn't parse throws here, and
  // a missing module, which leaves `undefined`, is refused on the next line.
  const result: unknown = typeof answer === 'string' ? JSON.parse(answer) : answer;
  if (!isRecord(result)) throw new TypeError('The host gave no answer');
  // A value that isn't a string becomes `undefined` instead of passing on with the wrong type.
  const [status, biometricGuid] = [result.status, result.biometricGuid].map((value) => (typeof value === 'string' ? value : undefined));
  return { status, biometricGuid };
};

/** Has the customer confirm an operation, with the biometrics of the host. */
export const SecurityValidation = (props: AuthenticatorBlockProps) => {
  const availableBioAuthType = useSelector(({ appState }: UserRootState) => appState.user.availableBioAuthType);
  // The props are spread first, so a caller can't change the three that follow.
  return (
    <AuthenticatorBlock
      {...props}
      hideCancelButton
      availableBioAuthType={availableBioAuthType ?? AuthenticatorBioType.None}
      onBioAuthRequest={authenticate}
    />
  );
};
