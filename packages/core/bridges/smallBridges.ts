/*
 * Passes calls to small host modules, any of which may be absent, and settles for each how long to
 * wait and what a failure looks like. Calls that the host can answer by itself go through
 * `inTime`; the modal and the picture picker wait for the customer, so they don't. A failed call
 * is told on the console and still rejects for the caller.
 */
import { whileOpen } from '#utilities/launch.ts';
import { awaited, diagnose, errorText } from './diagnostics.ts';
import {
  type InputMode,
  NativeModuleFloatingButton,
  NativeModuleInputMode,
  NativeModuleModals,
  NativeModuleNotifications,
  NativeModuleUploads,
} from './hostModules.ts';
import { inTime } from './inTime.ts';

export const NativeBridgeFloatingButton = {
  changeFloatingButtonVisibility: async (isVisible: boolean): Promise<void> => {
    diagnose('Trying to call NativeModuleFloatingButton.changeFloatingButtonVisibility with isVisible:', isVisible);
    // The host is called inside the arrow, so `awaited` also catches a method that throws at once.
    // Without the module the chain gives undefined, which resolves: a missing button is no error.
    await awaited('Error trying to call NativeModuleFloatingButton.changeFloatingButtonVisibility with error: ', () =>
      inTime(NativeModuleFloatingButton?.changeFloatingButtonVisibility(isVisible)),
    );
  },
};

export const NativeBridgeModals = {
  /** Settles when the customer has closed the host's modal. */
  showModalWithMessageString: async (message: string): Promise<unknown> => {
    // A missing module rejects before `awaited` and so leaves no line on the console; a module
    // that lacks just the method resolves to undefined.
    if (!NativeModuleModals) throw new Error('NativeModuleModals not available');
    return awaited('Error trying to call NativeModuleModals.showModalWithMessageString with error: ', () =>
      NativeModuleModals?.showModalWithMessageString?.(message),
    );
  },
};

export const NativeBridgeUploads = {
  /** The picture that the customer picked, as base64 PNG text. Once the launch is over, it belongs to nobody. */
  getImageAsync: async (showDefaultImageButton: boolean): Promise<string | undefined> => {
    const flag = showDefaultImageButton ? 'true' : 'false';
    try {
      // `||` turns null and empty text into undefined, so callers have a single "no picture" value
      // to check.
      return (await whileOpen(async () => NativeModuleUploads?.getImageAsync(flag))) || undefined;
    } catch (error) {
      console.log(
        'Error trying to call NativeModuleUploads.getImageAsync(showDefaultImageButton:',
        flag,
        ') with error: ',
        errorText(error),
      );
      throw error;
    }
  },
};

export const ReactNativeBridgeInputMode = {
  setInputModeAsync: async (mode: InputMode): Promise<unknown> => {
    if (!NativeModuleInputMode) throw new Error('NativeModuleInputMode not available');
    return awaited('Error trying to call NativeModuleInputMode.setInputModeAsync with error: ', () =>
      inTime(NativeModuleInputMode?.setInputModeAsync?.(mode)),
    );
  },
};

export const ReactNativeBridgeNotifications = {
  setPushNotificationsStatusAsync: async (isOn: boolean): Promise<unknown> => {
    console.log('Trying to call ReactNativeModules.ReactNativeBridgeNotifications.setPushNotificationsStatusAsync');
    try {
      // Needs the `await`: a bare return would let a late rejection, such as the one after 5000 ms
      // of silence, slip past the catch.
      return await inTime(NativeModuleNotifications?.setPushNotificationsStatusAsync(isOn));
    } catch (error) {
      diagnose('Error trying to call ReactNativeBridgeNotifications.setPushNotificationsStatusAsync', errorText(error));
      // Callers expect no value.
      throw undefined;
    }
  },
};
