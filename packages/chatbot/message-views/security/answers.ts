import type { Confirmation } from '@vantor/business-kit/credentials';

/** The code that was confirmed: the customer may have typed the other one, too. */
export const answersOf = ({ credentialType, result }: Confirmation): { positions?: string[]; sms?: string } => {
  if (credentialType === 'MultiChannelPositions') return { positions: Array.from(result.MultiChannelPositions.userAnswer ?? '') };
  return credentialType === 'Sms' ? { sms: result.Sms.userAnswer ?? '' } : {};
};

/** What an action of the type "Authentication" tells the service. */
export const toAuthentication = (confirmation: Confirmation) => {
  const { credentialType, result } = confirmation;
  const { positions = [], sms = '' } = answersOf(confirmation);
  switch (credentialType) {
    case 'Sms':
      return { credentialType, smsMessage: sms };
    case 'Bio':
    case 'BioFaceId':
    case 'BioTouchId':
      return { credentialType, biometricGuid: result[credentialType]?.biometricGuid };
    default:
      return { credentialType, multiChannelPositions: positions };
  }
};
