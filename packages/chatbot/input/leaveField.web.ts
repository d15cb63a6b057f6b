import type { ChatInputHandle } from '@vantor/core/widgets/chat';
import { leaveField as leaveOnPhone } from './leaveField.ts';

/** Whoever sends with the keys writes on: the focus would go with the button. */
export const leaveField = (field: ChatInputHandle | null): void => {
  if (document.activeElement?.matches('[role="button"]:focus-visible')) field?.focus();
  else leaveOnPhone(field);
};
