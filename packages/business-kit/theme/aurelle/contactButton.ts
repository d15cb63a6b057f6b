import { AurelleIconSet } from '@component-factory/icons';
import { createContactButtonTheme } from '#theme/createContactButtonTheme.ts';

const { Call, CallEnd, NavDown } = AurelleIconSet;

export const contactButton = createContactButtonTheme(
  { down: NavDown.Outline, calling: Call.Outline, failed: CallEnd.Outline, scheduled: Call.Outline },
  false,
);
