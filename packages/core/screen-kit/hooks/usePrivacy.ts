import { useState } from 'react';
import { useSelector } from 'react-redux';
import { selectPrivacyMode } from '#state/index.ts';

/** The customer's privacy mode, and a copy of it with which a screen shows or hides its own amounts. */
export const usePrivacy = () => {
  const privacyMode = useSelector(selectPrivacyMode);
  const [localPrivacy, handlePrivacyChange] = useState(privacyMode);
  return { privacyMode, localPrivacy, handlePrivacyChange };
};
