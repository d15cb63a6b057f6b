import { Platform } from '@component-factory/base/platform';

const PERMISSIONS = {
  android: {
    readContacts: 'android.permission.READ_CONTACTS',
    geolocation: 'android.permission.ACCESS_FINE_LOCATION',
    voiceRecognition: 'android.permission.RECORD_AUDIO',
    microphone: 'android.permission.RECORD_AUDIO',
  },
  ios: {
    readContacts: 'ios.permission.CONTACTS',
    geolocation: 'ios.permission.LOCATION_WHEN_IN_USE',
    voiceRecognition: 'ios.permission.SPEECH_RECOGNITION',
    microphone: 'ios.permission.MICROPHONE',
  },
} as const;

/** What the module may ask the customer to allow. */
export type PermissionType = keyof typeof PERMISSIONS.ios;

/** The phone's own name of a permission. */
export const getPermission = (type: PermissionType) => PERMISSIONS[Platform.is('ios') ? 'ios' : 'android'][type];
export const getMultiplePermissions = (types: readonly PermissionType[]) => types.map(getPermission);
