import { Platform, useHandler } from '@component-factory/base';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { type EmitterSubscription, NativeEventEmitter } from 'react-native';
import { attempt } from '#bridges/diagnostics.ts';
import { NativeBridgeEvents, NativeModuleLifecycleEvents } from '#bridges/index.ts';

const EVENTS = {
  RNWillAppear: [NativeBridgeEvents.RNLifecycleWillAppear, 'willAppear'],
  RNWillDisappear: [NativeBridgeEvents.RNLifecycleWillDisappear, 'willDisappear'],
  RNWillDestroy: [NativeBridgeEvents.RNLifecycleWillDestroy, 'onHostDestroy'],
} as const;
type LifecycleCallbacks = Partial<Record<keyof typeof EVENTS, () => void>>;

/** Hears, while its screen has the focus, that the host shows, hides or (on Android) removes the module. */
export const useLifecycleListener = ({ id, ...callbacks }: LifecycleCallbacks & { id?: string } = {}): void => {
  const callBack = useHandler((name: keyof typeof EVENTS) => callbacks[name]?.());
  const { RNWillAppear, RNWillDisappear, RNWillDestroy } = callbacks;
  const hearsAppear = Boolean(RNWillAppear);
  const hearsDisappear = Boolean(RNWillDisappear);
  const hearsDestroy = Boolean(RNWillDestroy) && Platform.is('android');

  useFocusEffect(
    useCallback(() => {
      const subscriptions: EmitterSubscription[] = [];
      const listen = (name: keyof typeof EVENTS) => {
        const [event, label] = EVENTS[name];
        const heard = (payload: unknown) => {
          console.log(`RN ${label} id =`, id, 'event: ', payload);
          callBack(name);
        };
        subscriptions.push(new NativeEventEmitter(NativeModuleLifecycleEvents).addListener(event, heard));
      };
      attempt('Cannot register event listener RNLifecycleModule', () => {
        if (hearsAppear) listen('RNWillAppear');
        if (hearsDisappear) listen('RNWillDisappear');
        if (hearsDestroy) listen('RNWillDestroy');
        console.log('UseFocusEffect RNLifecycleModule registered id =', id);
      });
      return () => {
        console.log('UNSUBSCRIBING TO LIFECYCLE EMITTERS id =', id);
        subscriptions.forEach((subscription) => subscription.remove());
      };
    }, [id, callBack, hearsAppear, hearsDisappear, hearsDestroy]),
  );
};
