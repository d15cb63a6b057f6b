import { Typography, type TypographyProps } from '#typography/index.ts';
import { composableTypography, type Tags } from './Compose.tsx';

export type ComposableTypographyProps = {
  /** May hold the tags named in `tags`, in any case, and line breaks. */
  text?: string;
  tags?: Tags;
  /** The look of the text outside the tags. */
  baseProps?: TypographyProps;
  textAlign?: TypographyProps['textAlign'];
};

/** A text whose tagged parts look different or are elements of their own. */
export const ComposableTypography = ({ text, tags, baseProps, textAlign }: ComposableTypographyProps) => {
  const { accessibleText, elements } = composableTypography({ text, tags });
  return (
    <Typography textAlign={textAlign} {...baseProps} native={{ accessibilityLabel: accessibleText, ...baseProps?.native }}>
      {elements}
    </Typography>
  );
};
