import type { Confirmation } from '@vantor/business-kit/credentials';

interface Proof {
  authenticationType: string;
  token?: string;
  multiChannelPositions?: string[];
  biometricGuid?: string;
}

/** How the customer has authenticated, as the service wants to be told: with the one answer that was used. */
export const toProof = ({ credentialType, result }: Confirmation): Proof => {
  const proof = { authenticationType: credentialType };
  switch (credentialType) {
    case 'Sms':
      return { ...proof, token: result.Sms.userAnswer };
    case 'MultiChannelPositions':
      return { ...proof, multiChannelPositions: Array.from(result.MultiChannelPositions.userAnswer ?? '') };
    case 'None':
      return proof;
    default:
      return { ...proof, biometricGuid: result[credentialType]?.biometricGuid };
  }
};
