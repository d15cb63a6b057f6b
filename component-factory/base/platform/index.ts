export { useSafeAreaInsets } from 'react-native-safe-area-context';
export * from './layout.ts';
export { measureElement } from './measureElement.ts';
export { Platform } from './Platform.ts';
export { type ScreenDimensions, ScreenHelper } from './ScreenHelper.ts';
export { type Breakpoint, type Device, type DeviceFamily, useBreakpoint, useDevice, useDeviceSelect } from './useDevice.ts';
export { type MeasurementControl, useMeasurements } from './useMeasurements.ts';
export { useScreenDimensions, useScreenDimensionsSubscription } from './useScreenDimensions.ts';
export { type SizeVariant, useElementSize, useElementSizeWithTarget, useSize } from './useSize.ts';
