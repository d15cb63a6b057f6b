import type { ComposedElementProps } from '@component-factory/components';
import { AurelleIconSet } from '@component-factory/icons';
import type { AuthenticatorBlockTheme } from '#theme/types/AuthenticatorBlockTheme.ts';

const { FaceId, FaceTouch, Fingerprint, Lock, Lockstrikethrough } = AurelleIconSet;
const biometric: ComposedElementProps = { size: 'xxLarge', fill: 'color_02.100' };

export const authenticatorBlock: AuthenticatorBlockTheme = {
  inputSize: { mobile: 'xLarge', tablet: 'xxLarge', desktop: 'xxxLarge' },
  title: {
    sx: { type: 'responsive', '@base': { appearance: 'subtitle-100-04' }, '@tablet': { appearance: 'subtitle-200-02' } },
  },
  description: {
    baseProps: { appearance: 'body-100-02', styles: { width: '100%' } },
    tags: { b: { appearance: 'body-100-04' } },
  },
  note: { baseProps: { appearance: 'body-75-02' }, tags: { b: { appearance: 'body-75-04' } } },
  noteLink: { size: 'large' },
  switchAuthContainer: { container: { marginTop: 16, flexDirection: 'column', alignItems: 'center', width: '100%' } },
  segmentedControl: { component: { variant: 'light', controlsWidth: 'auto' }, container: { maxWidth: 345 } },
  topIcon: {
    default: { size: 'medium', icon: { source: Lock.Outline } },
    lockStrike: { size: 'medium', icon: { source: Lockstrikethrough.Outline } },
    faceTouch: { ...biometric, icon: { source: FaceTouch.Outline } },
    faceId: { ...biometric, icon: { source: FaceId.Outline } },
    touchId: { ...biometric, icon: { source: Fingerprint.Outline } },
  },
  drawer: { borderRadius: 'large' },
  button: { size: 'xLarge', fixedWidth: true },
  layoutPropertiesNoteBase: { mb: 'xxxSmall' },
  hideDescription: false,
};
