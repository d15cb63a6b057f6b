/*
 * Types the feedback card's theme, from its switches and card style to its icon, footer and text
 * looks.
 */
import type { Sx, SxRecord } from '#styles/types.ts';
import type { IconForm } from '../../icon/types.ts';
import type { ElementSizeKey } from '../tokens.ts';
import type { ButtonSize } from './button.ts';
import type { ComposedElementLook, TextLook } from './looks.ts';

export type FeedbackCardType = 'success' | 'warning' | 'error' | 'info' | 'contacts' | 'photos' | 'delete';
/**
 * Leaves fixedWidth optional while fullWidth must be stated for each action.
 */
type ActionLook = { appearance: 'primary' | 'ghost' | 'outline'; fullWidth: boolean; fixedWidth?: boolean };

export type FeedbackCardRecord = {
  configuration: {
    /** The icon sits on the card's top edge, and not above its title. */
    showStickerIcon: boolean;
    showCloseButton: boolean;
  };
  card: { sx: SxRecord };
  closeButton: ComposedElementLook;
  size: { feedbackIcon: ComposedElementLook; buttonSize: ButtonSize; footer: { flexDirection: 'row' | 'column' } };
  /**
   * The base look is required, but a card type may have no entry of its own, so reading its source
   * needs a check for undefined.
   */
  icon: { base: ComposedElementLook } & Partial<Record<FeedbackCardType, { icon: { source: IconForm } }>>;
  footer: { spacer: ElementSizeKey; container: { sx: Sx }; primaryAction: ActionLook; secondaryAction: ActionLook };
  font: Record<'title' | 'message', { text: TextLook & { sx?: SxRecord } }>;
};
