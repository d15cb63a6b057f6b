import { DeviceEventEmitter } from 'react-native';
import { lifecycle } from './lifecycle.ts';
import { moduleScreens } from './moduleScreens.ts';

const callBack = { serviceId: 'service-1', conversationId: 'conversation-1', notificationId: 'notification-1' };

/** What the panel can have happen on the phone. */
export const wishes = {
  back: () => DeviceEventEmitter.emit('hardwareBackPress'),
  close: () => moduleScreens.close(),
  leave: () => lifecycle.emit('RNLifecycleWillDisappear'),
  enter: () => lifecycle.emit('RNLifecycleWillAppear'),
  notify: () => DeviceEventEmitter.emit('RNPushNotificationsModule', callBack),
};
export type Wish = keyof typeof wishes;
