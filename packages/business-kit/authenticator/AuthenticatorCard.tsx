import { Box, type SxRecord } from '@component-factory/base';
import { Typography, type TypographyProps } from '@component-factory/components';
import type { ReactNode } from 'react';
import { useAuthenticatorBlockTheme } from '#theme/BusinessUIProvider.tsx';
import { AuthenticatorButtons } from './AuthenticatorButtons.tsx';
import { AuthenticatorTopIcon } from './AuthenticatorTopIcon.tsx';
import { parseAlign } from './parseAlign.ts';
import type { AuthenticatorButtonRecords, AuthenticatorLayout, LockIcon } from './types.ts';
import { useArrangement } from './useArrangement.ts';
import { useAuthenticatorStyles } from './useAuthenticatorStyles.ts';

export type AuthenticatorCardProps = AuthenticatorLayout & {
  title: string;
  lockIcon?: LockIcon;
  /** "none" has the buttons outside the card. */
  authType?: 'none';
  authenticatorComponent: ReactNode;
  buttons: AuthenticatorButtonRecords;
};

/** Besides its own styles a title that stands by an icon has room beside it. */
const titleSx = (sx: TypographyProps['sx'], hasIcon: boolean): TypographyProps['sx'] =>
  sx?.type === 'responsive' && hasIcon ? { ...sx, '@base': { ...sx['@base'], pl: 'nano' } } : sx;

export const AuthenticatorCard = ({
  title,
  lockIcon = 'default',
  authType,
  authenticatorComponent,
  buttons,
  ...layout
}: AuthenticatorCardProps) => {
  const theme = useAuthenticatorBlockTheme();
  const { isDesktop, isFull, isBeside, across } = useArrangement(layout);
  const icon = lockIcon !== 'none' && (!layout.enableHorizontalView || isDesktop || isFull) ? lockIcon : undefined;
  const isApart = authType === 'none';
  const drawnButtons = <AuthenticatorButtons {...layout} buttons={buttons} isApart={isApart} />;
  const header: SxRecord = isBeside
    ? { flexDirection: 'row', justifyContent: 'flex-start' }
    : { flexDirection: 'column', justifyContent: isDesktop ? parseAlign(layout.align) : 'center' };
  return (
    <Box styles={{ alignSelf: 'center' }} sx={useAuthenticatorStyles()}>
      <Box
        sx={{ pt: 'small', pb: 'medium', width: '100%', height: isFull ? '100%' : undefined, flexDirection: 'column', bg: 'color_01.50' }}
      >
        <Box sx={{ ...header, alignItems: across }}>
          {icon && (
            <Box sx={{ mb: isBeside ? undefined : 'mini' }}>
              <AuthenticatorTopIcon typeIcon={icon} />
            </Box>
          )}
          <Typography textAlign={isDesktop && !isFull ? 'left' : 'center'} sx={titleSx(theme.title.sx, Boolean(icon))}>
            {title}
          </Typography>
        </Box>
        <Box
          styles={{
            flexDirection: isBeside ? 'row' : 'column',
            justifyContent: 'space-between',
            flexGrow: isFull ? 1 : undefined,
          }}
        >
          <Box styles={{ flexDirection: 'column', width: isBeside ? undefined : '100%', flexShrink: 1 }}>{authenticatorComponent}</Box>
          {!isApart && drawnButtons}
        </Box>
      </Box>
      {isApart && drawnButtons}
    </Box>
  );
};
