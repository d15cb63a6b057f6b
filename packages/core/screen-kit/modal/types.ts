import type { ElementSizeKey, IconForm, SxRecord, TypographyColorToken } from '@component-factory/base';
import type { ButtonProps } from '@component-factory/components';
import type { ReactNode } from 'react';

export type ModalButton = { label?: string; onPress?: () => void };

export type CustomModalProps = {
  visible?: boolean;
  /** A press beside the card. */
  onPressOverlay?: () => void;
  /** The phone's back button, which does the same unless told otherwise. */
  onCloseRequest?: () => void;
  /** Takes the modal away at once. */
  disableModal?: boolean;
  title?: string;
  /** Its bold parts stand between "<b>" and "</b>". */
  description?: string;
  /** What a screen reader calls it, where its texts stand in the image. */
  label?: string;
  icon?: IconForm;
  /** Drawn in place of the icon. */
  image?: ReactNode;
  primaryButton?: ModalButton;
  /** Drawn only with a label. */
  secondaryButton?: ModalButton;
  // The first brand lets a screen choose these; the second has its own.
  descriptionColorToken?: TypographyColorToken;
  descriptionSx?: SxRecord;
  baseCardRadius?: ElementSizeKey;
  buttonSize?: ButtonProps['size'];
};

export type InfoModalOptions = Pick<CustomModalProps, 'title' | 'description' | 'primaryButton' | 'secondaryButton' | 'icon'>;
