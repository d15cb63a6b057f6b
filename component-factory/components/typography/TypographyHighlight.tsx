import { useTheme } from '@component-factory/base';
import { MissingInTheme } from '#missing-in-theme/index.ts';
import type { TypographyProps } from './types.ts';
import { TypographyBase } from './Typography.tsx';

/** A text in the theme's highlight colours. */
export const TypographyHighlight = ({ alternativeStyleProperties, ...props }: TypographyProps) => {
  const highlight = useTheme()?.typography.highlight;
  if (!highlight) return <MissingInTheme component="Typography" detail="highlight" />;
  return <TypographyBase {...props} alternativeStyleProperties={{ ...highlight, ...alternativeStyleProperties }} />;
};
