import { Platform } from '@component-factory/base/platform';
import { getModel, getSystemVersion } from 'react-native-device-info';

/** The customer's phone, as the services want to know it along with feedback. */
export const describeDevice = () => {
  const [model, version] = [getModel(), getSystemVersion()];
  const operatingSystem = Platform.is('android') ? `Version ${version} | API: ${Platform.version}` : version;
  return { deviceDescription: model, operatingSystem, equipment: model };
};
