import { SolenneIconSet } from '@component-factory/icons';
import { createContactButtonTheme } from '#theme/createContactButtonTheme.ts';

const { ArrowDown, CallCenter, EndCall } = SolenneIconSet;

export const contactButton = createContactButtonTheme(
  { down: ArrowDown.Outline, calling: CallCenter.Outline, failed: EndCall.Outline, scheduled: CallCenter.Outline },
  true,
);
