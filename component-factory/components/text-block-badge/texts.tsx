/*
 * Draws the title, description and link of a badge block, with the theme's base look overlaid by
 * that of the current variant. In the link the look is spread after the caller's props and beats
 * them, but the three contents and onPress are set once more at the end. An omitted content is
 * thus passed as undefined and clears one that the theme supplies.
 */
import { Link, type LinkProps } from '#link/index.ts';
import { Typography } from '#typography/index.ts';
import { useTextBlockBadgeContext } from './TextBlockBadgeContext.ts';
import { type Themed, withBadgeTheme } from './withBadgeTheme.tsx';

type TextProps = Themed & { children?: string };

const Title = ({ theme: { textBlockBadge: look }, children }: TextProps) => (
  <Typography {...look.base.title} {...look.variants[useTextBlockBadgeContext()].title}>
    {children}
  </Typography>
);

const Description = ({ theme: { textBlockBadge: look }, children }: TextProps) => (
  <Typography {...look.base.description} {...look.variants[useTextBlockBadgeContext()].description}>
    {children}
  </Typography>
);

/** Its icons are the caller's alone. */
const TextLink = ({ theme: { textBlockBadge: look }, startContent, middleContent, endContent, onPress, ...props }: LinkProps & Themed) => (
  <Link
    {...props}
    {...look.base.link}
    {...look.variants[useTextBlockBadgeContext()].link}
    startContent={startContent}
    middleContent={middleContent}
    endContent={endContent}
    onPress={onPress}
  />
);

export const TextBlockBadgeTitle = withBadgeTheme('TextBlockBadge.Title', Title);
export const TextBlockBadgeDescription = withBadgeTheme('TextBlockBadge.Description', Description);
export const TextBlockBadgeLink = withBadgeTheme('TextBlockBadge.Link', TextLink);
