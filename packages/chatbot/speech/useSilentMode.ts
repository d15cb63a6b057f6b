import { useEffect, useRef } from 'react';
import { Mode, VolumeManager } from 'react-native-volume-manager';

/** Whether the phone is to stay silent: by its switch on iOS, by its ringer on Android. */
export const useSilentMode = () => {
  const isSilent = useRef(false);
  useEffect(() => {
    const ofSwitch = VolumeManager.addSilentListener(({ isMuted }) => {
      isSilent.current = isMuted;
    });
    const ofRinger = VolumeManager.addRingerListener(({ mode }) => {
      isSilent.current = mode !== Mode.NORMAL;
    });
    return () => {
      ofSwitch.remove();
      VolumeManager.removeRingerListener(ofRinger);
    };
  }, []);
  return isSilent;
};
