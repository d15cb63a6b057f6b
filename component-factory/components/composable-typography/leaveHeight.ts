import { Platform } from '@component-factory/base';
import type { TypographyProps } from '#typography/index.ts';

/** An Android text makes all its lines as high as its last part wants them: the parts leave that to the whole. */
export const leaveHeight = (look: TypographyProps): TypographyProps =>
  Platform.is('android') ? { ...look, alternativeStyleProperties: { ...look.alternativeStyleProperties, lineHeight: 'inherit' } } : look;
