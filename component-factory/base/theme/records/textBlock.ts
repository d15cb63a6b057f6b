import type { TypographyColorLevel } from '../tokens.ts';
import type { TextLook } from './looks.ts';

export type TextBlockSize =
  | 'giant'
  | 'huge'
  | 'xxxLarge'
  | 'xxLarge'
  | 'xLarge'
  | 'large'
  | 'medium'
  | 'small'
  | 'xSmall'
  | 'xxSmall'
  | 'xxxSmall';
export type TextBlockParts = Record<'integer' | 'decimal' | 'suffix' | 'additionalSuffix', TextLook>;

export type TextBlockRecord = {
  color: Record<'light' | 'dark', { colorsLevel: TypographyColorLevel }>;
  sizes: {
    values: Partial<Record<TextBlockSize, TextBlockParts>>;
    dateTime?: Partial<Record<TextBlockSize, { text: TextLook }>>;
  };
};

export const textBlockColor: TextBlockRecord['color'] = {
  light: { colorsLevel: 'primary' },
  dark: { colorsLevel: 'backDarkLinkDefault' },
};
