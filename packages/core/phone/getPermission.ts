import { Platform } from '@component-factory/base/platform';
import { type Permission, PERMISSIONS } from 'react-native-permissions';

const { ANDROID, IOS } = PERMISSIONS;

const PHONE_PERMISSIONS = {
  android: {
    readContacts: ANDROID.READ_CONTACTS,
    geolocation: ANDROID.ACCESS_FINE_LOCATION,
    voiceRecognition: ANDROID.RECORD_AUDIO,
    microphone: ANDROID.RECORD_AUDIO,
  },
  ios: {
    readContacts: IOS.CONTACTS,
    geolocation: IOS.LOCATION_WHEN_IN_USE,
    voiceRecognition: IOS.SPEECH_RECOGNITION,
    microphone: IOS.MICROPHONE,
  },
} as const;

/** What the module may ask the customer to allow. */
export type PermissionType = keyof typeof PHONE_PERMISSIONS.ios;

/** The phone's own name of a permission. */
export const getPermission = (type: PermissionType): Permission => PHONE_PERMISSIONS[Platform.is('ios') ? 'ios' : 'android'][type];
export const getMultiplePermissions = (types: readonly PermissionType[]): Permission[] => types.map(getPermission);
