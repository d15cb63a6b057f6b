import { type AlertType, Box, useAnnouncement, useBreakpoint, type WithTheme } from '@component-factory/base';
import { type ReactNode, useMemo } from 'react';
import { ComposedElement } from '#composed-element/index.ts';
import { MissingInTheme } from '#missing-in-theme/index.ts';
import { AlertButtonGroup, AlertCloseButton } from './AlertButtons.tsx';
import { AlertProvider, URGENT } from './AlertContext.ts';
import { AlertLink } from './AlertLink.tsx';
import { AlertDescription, AlertTitle } from './AlertTexts.tsx';
import { withAlertTheme } from './withAlertTheme.tsx';

export type AlertProps = {
  type: AlertType;
  iconPosition?: 'top' | 'center';
  /** What it says, for screen readers, unless its title or description does. */
  words?: string;
  children?: ReactNode;
};

const SPOKEN = { accessibility: { accessibilityRole: 'alert' }, native: { accessibilityLiveRegion: 'polite' } } as const;

const Notice = ({ theme, type, iconPosition, words, children }: AlertProps & { theme: WithTheme<'alert'> }) => {
  const { base, iconAlignment = 'top', iconSize, innerContainer } = theme.alert;
  const breakpoint = useBreakpoint() === 'mobile' ? 'mobile' : 'desktop';
  const context = useMemo(() => ({ breakpoint, type }) as const, [breakpoint, type]);
  const look = base[type];
  useAnnouncement(URGENT.has(type) ? words : undefined);
  if (!look) return <MissingInTheme component="Alert" detail={`type: ${type}`} />;

  const alignment = (iconPosition ?? iconAlignment) === 'center' ? 'center' : 'flex-start';
  const { source, fill, container } = look.icon;
  return (
    <AlertProvider value={context}>
      <Box {...(URGENT.has(type) && SPOKEN)} styles={look.container.styles} sx={{ ...look.container.sx, alignItems: alignment }}>
        <ComposedElement
          size={iconSize[breakpoint]}
          icon={{ source }}
          fill={fill}
          container={{ styles: { ...container, alignSelf: alignment } }}
        />
        <Box sx={{ flexDirection: 'column', flex: 1, justifyContent: 'center', ...innerContainer }}>{children}</Box>
      </Box>
    </AlertProvider>
  );
};

/** A notice within a screen: an icon beside what its parts say. */
export const Alert = Object.assign(withAlertTheme('Alert', Notice), {
  Title: AlertTitle,
  Description: AlertDescription,
  Link: AlertLink,
  ButtonGroup: AlertButtonGroup,
  CloseButton: AlertCloseButton,
});
