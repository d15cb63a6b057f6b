import type { Breakpoint, ElementSizeKey, StyleRecord, SxRecord } from '@component-factory/base';
import type {
  ButtonProps,
  ComposedElementProps,
  DrawerProps,
  LinkProps,
  SegmentedControlProps,
  TypographyProps,
} from '@component-factory/components';
import type { TextLook } from './TextLook.ts';

export type AuthenticatorBlockTheme = {
  inputSize: Record<Breakpoint, ElementSizeKey>;
  title: { sx: NonNullable<TypographyProps['sx']> };
  description: TextLook;
  /** Stands under the code. */
  note: TextLook;
  noteLink: Pick<LinkProps, 'size'>;
  /** Around the switch between two ways to authenticate. */
  switchAuthContainer: { container: StyleRecord };
  segmentedControl: {
    component: Pick<SegmentedControlProps, 'variant' | 'size' | 'controlsWidth'>;
    container: { maxWidth: number };
  };
  topIcon: Record<'default' | 'lockStrike' | 'faceTouch' | 'faceId' | 'touchId', ComposedElementProps> & {
    lockCustom?: ComposedElementProps;
  };
  /** With it the SMS view ends with a notice. */
  alert?: { title: TextLook };
  drawer: Pick<DrawerProps, 'borderRadius'>;
  /** With it the drawer has a button that closes it. */
  drawerIcon?: ComposedElementProps;
  button: Pick<ButtonProps, 'size' | 'fixedWidth'>;
  inputField?: { size: ElementSizeKey };
  layoutPropertiesNoteBase: SxRecord;
  /** Leaves descriptions out where there is only one way to authenticate. */
  hideDescription: boolean;
};
