import type { TypographyProps } from '@component-factory/components';
import { SolenneIconSet } from '@component-factory/icons';
import { Images } from '#assets/Images.tsx';
import type { AuthenticatorBlockTheme } from '#theme/types/AuthenticatorBlockTheme.ts';

const { Check2, Close, FaceId, FaceIdTouchId, Lock, TouchId } = SolenneIconSet;
const description: TypographyProps = { appearance: 'body-100-01', colorToken: 'secondary-light' };

export const authenticatorBlock: AuthenticatorBlockTheme = {
  inputSize: { mobile: 'medium', tablet: 'large', desktop: 'xLarge' },
  title: {
    sx: { type: 'responsive', '@base': { appearance: 'subtitle-200-03' }, '@tablet': { appearance: 'subtitle-200-03' } },
  },
  description: { baseProps: { ...description, styles: { width: '100%' } }, tags: { b: description } },
  note: { baseProps: { appearance: 'microcopy-100-01' }, tags: { b: { appearance: 'microcopy-100-02' } } },
  noteLink: { size: 'small' },
  switchAuthContainer: { container: { marginTop: 24, flexDirection: 'column', alignItems: 'flex-start', width: '100%' } },
  segmentedControl: { component: { variant: 'light', size: 'small', controlsWidth: 'full' }, container: { maxWidth: 345 } },
  topIcon: {
    default: { size: 'large', icon: { source: Lock.Outline } },
    lockStrike: { size: 'large', icon: { source: Check2.Outline } },
    lockCustom: { icon: { source: Images.Lock }, sizeOverride: { width: 180, height: 88 } },
    faceTouch: { size: 'medium', icon: { source: FaceIdTouchId.Fill } },
    faceId: { size: 'medium', icon: { source: FaceId.Fill } },
    touchId: { size: 'medium', icon: { source: TouchId.Fill } },
  },
  alert: {
    title: { baseProps: { appearance: 'body-200-01', styles: { width: '100%' } }, tags: { b: { appearance: 'body-200-02' } } },
  },
  drawer: { borderRadius: 'xSmall' },
  drawerIcon: {
    icon: { source: Close.Outline },
    size: 'xSmall',
    fill: 'color_01.100',
    sx: { bg: 'color_01.70', alignSelf: 'flex-end', mt: 'micro', mr: 'micro' },
  },
  button: { size: 'large', fixedWidth: false },
  inputField: { size: 'xLarge' },
  layoutPropertiesNoteBase: { mb: 'small', pb: 'micro' },
  hideDescription: true,
};
