import { usePermission } from '@vantor/core/screen-kit/permissions';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { canReadContacts } from './contacts.ts';

const CONTACTS = ['readContacts'] as const;

/** Whether the phone's contacts may be read. It asks the customer at most once, and answers nothing until it is settled. */
export const useContactsAccess = (isWanted = true): boolean | undefined => {
  const [answer, setAnswer] = useState<boolean>();
  const [isInSettings, setIsInSettings] = useState(false);
  const { permissionStatus, openRequestPermissions } = usePermission({
    permissionTypes: CONTACTS,
    uniqueInteraction: true,
    onCloseModalCallback: (status, hasOpenedSettings) => (hasOpenedSettings ? setIsInSettings(true) : setAnswer(status === 'granted')),
  });

  const isRefused = permissionStatus === 'denied' || permissionStatus === 'blocked';
  useEffect(() => {
    if (isWanted && isRefused) void openRequestPermissions();
  }, [isWanted, isRefused, openRequestPermissions]);

  useEffect(() => {
    if (!isInSettings) return undefined;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') canReadContacts().then(setAnswer, () => setAnswer(false));
    });
    return () => subscription.remove();
  }, [isInSettings]);

  if (!isWanted) return false;
  return permissionStatus === 'granted' || answer;
};
