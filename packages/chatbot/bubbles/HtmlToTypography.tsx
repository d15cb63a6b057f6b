import type { ColorToken, TypographyAppearance } from '@component-factory/base';
import { ComposableTypography, type ComposableTypographyProps, Typography } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';

interface HtmlToTypographyProps {
  text?: string;
  /** The same with its tags; it comes first. */
  html?: string;
  appearance?: TypographyAppearance;
  boldAppearance?: TypographyAppearance;
  color?: ColorToken;
  /** Besides bold, italics and line breaks. */
  tags?: ComposableTypographyProps['tags'];
}

const MarkedText = ({ text, html, appearance = 'body-100-02', boldAppearance = 'body-100-04', color, tags }: HtmlToTypographyProps) => {
  const sx = color && { color };
  if (!html)
    return (
      <Typography appearance={appearance} sx={sx} lineHeight="distant">
        {text}
      </Typography>
    );
  const known = {
    b: { appearance: boldAppearance, sx },
    i: { appearance, sx, fontStyle: 'italic' as const },
    br: {},
    ...tags,
  };
  return <ComposableTypography text={html} baseProps={{ appearance, sx }} tags={known} />;
};

const HtmlToTypographyTvq = (props: HtmlToTypographyProps) => <MarkedText {...props} />;
const HtmlToTypographyQx = (props: HtmlToTypographyProps) => <MarkedText {...props} appearance="body-100-01" />;

/** What the assistant says, with the tags that the service marks it with. */
export const HtmlToTypography = withMultiApp({ tvq: HtmlToTypographyTvq, qx: HtmlToTypographyQx });
