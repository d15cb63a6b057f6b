import type { WithTheme } from '@component-factory/base';
import { Link, type LinkProps } from '#link/index.ts';
import { MissingInTheme } from '#missing-in-theme/index.ts';
import { Typography } from '#typography/index.ts';
import { useAlertContext } from './AlertContext.ts';
import { withAlertTheme } from './withAlertTheme.tsx';

export type AlertLinkProps =
  | (LinkProps & { inline?: false })
  /** A link within the text: `link` is the address that it opens. */
  | (Pick<LinkProps, 'middleContent' | 'link' | 'web'> & { inline: true });

export const AlertLink = withAlertTheme('Alert.Link', ({ theme, ...props }: AlertLinkProps & { theme: WithTheme<'alert'> }) => {
  const { inlineLink, link } = theme.alert;
  const { type, breakpoint } = useAlertContext();
  if (props.inline) {
    return (
      <Typography sx={inlineLink[type]} link={props.link} web={props.web}>
        {props.middleContent}
      </Typography>
    );
  }
  const { inline: _inline, ...linkProps } = props;
  const look = link[breakpoint];
  if (!look) return <MissingInTheme component="AlertLink" detail={`breakpoint: ${breakpoint}`} />;
  return <Link {...linkProps} {...look} variant={link.hasVariants ? type : undefined} />;
});
