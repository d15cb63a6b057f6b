import type { Permission, PermissionStatus } from 'react-native-permissions';
import { launchOf } from '../../launch.ts';
import { Alert } from './react-native.ts';

const namesOf = (platform: string) =>
  new Proxy<Record<string, string>>({}, { get: (_names, name) => `${platform}.permission.${String(name)}` });

export const PERMISSIONS = { ANDROID: namesOf('android'), IOS: namesOf('ios') };

const answers = new Map<Permission, PermissionStatus>();
let usual = launchOf(location.search).permissions as PermissionStatus;

/** The phone's own dialog. */
const choose = (title: string, choices: Readonly<Record<string, PermissionStatus>>): Promise<PermissionStatus> =>
  new Promise((resolve) => {
    const buttons = Object.entries(choices).map(([text, status]) => ({ text, onPress: () => resolve(status) }));
    Alert.alert(title, undefined, buttons);
  });

export const check = async (permission: Permission): Promise<PermissionStatus> => answers.get(permission) ?? usual;

export const checkMultiple = async (permissions: readonly Permission[]) =>
  Object.fromEntries(await Promise.all(permissions.map(async (permission) => [permission, await check(permission)] as const)));

export const request = async (permission: Permission): Promise<PermissionStatus> => {
  if ((await check(permission)) === 'denied')
    answers.set(permission, await choose(`The bank’s app asks for ${permission}`, { Allow: 'granted', Refuse: 'denied' }));
  return check(permission);
};

/** The customer comes back from the settings some time later. */
export const openSettings = async (): Promise<void> => {
  void choose('Settings of the bank’s app', { 'Allow all': 'granted', 'Refuse all': 'blocked' }).then((status) => {
    answers.clear();
    usual = status;
    document.dispatchEvent(new Event('visibilitychange'));
  });
};
