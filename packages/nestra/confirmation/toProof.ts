import type { Confirmation } from '@vantor/business-kit/credentials';

interface Proof {
  authenticationType: string;
  token?: string;
  multiChannelPositions?: string[];
}

/** How the customer has authenticated, as the service wants to be told: with the one code that was used. */
export const toProof = ({ credentialType, result }: Confirmation): Proof => {
  const proof = { authenticationType: credentialType };
  if (credentialType === 'Sms') return { ...proof, token: result.Sms.userAnswer };
  if (credentialType === 'MultiChannelPositions')
    return { ...proof, multiChannelPositions: Array.from(result.MultiChannelPositions.userAnswer ?? '') };
  return proof;
};
