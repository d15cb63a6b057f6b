/** What the phone in the browser says of itself, in place of react-native-device-info. */
export const getBrand = () => 'Browser';
export const getModel = () => 'Phone in a browser';
export const getDeviceId = () => 'browser';
export const getDeviceType = () => 'Handset';
export const getSystemVersion = () => '14';
export const getVersion = () => '1.0.0';
export const getBuildNumber = () => '1';
export const getReadableVersion = () => `${getVersion()}.${getBuildNumber()}`;
