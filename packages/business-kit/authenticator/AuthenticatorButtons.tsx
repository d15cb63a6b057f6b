import { Box, Spacer } from '@component-factory/base';
import { Button } from '@component-factory/components';
import { useAuthenticatorBlockTheme } from '#theme/BusinessUIProvider.tsx';
import { AuthenticatorDebounceButton } from './AuthenticatorDebounceButton.ts';
import type { AuthenticatorButtonRecords, AuthenticatorLayout } from './types.ts';
import { useArrangement } from './useArrangement.ts';

type AuthenticatorButtonsProps = AuthenticatorLayout & {
  buttons: AuthenticatorButtonRecords;
  /** They stand outside the card. */
  isApart: boolean;
};

export const AuthenticatorButtons = ({ buttons: { cancel, confirm }, isApart, ...layout }: AuthenticatorButtonsProps) => {
  const { button } = useAuthenticatorBlockTheme();
  const { isDesktop, isFull, isDrawer, isBeside, across } = useArrangement(layout);
  const { label, ...confirmProps } = confirm;
  const look = isDesktop && !isFull ? ({ size: 'large' } as const) : button;
  return (
    <Box
      styles={{
        flexDirection: isBeside ? 'row' : 'column-reverse',
        alignItems: isBeside && isDrawer ? 'flex-end' : across,
        ...(isApart && isDesktop && { justifyContent: 'center', alignSelf: layout.enableHorizontalView ? 'center' : undefined }),
      }}
      sx={{ ...(!isApart && { pt: 'micro' }), ...(isDesktop && { gap: 'micro', ...(!isApart && { pb: isBeside ? 'mini' : 'small' }) }) }}
    >
      {cancel && (
        <>
          <Button {...look} appearance="ghost" disabled={cancel.disabled} onPress={cancel.onPress}>
            {cancel.label}
          </Button>
          {isDesktop || isFull ? <Spacer horizontal="xxxSmall" /> : <Spacer vertical="mini" />}
        </>
      )}
      <AuthenticatorDebounceButton {...look} {...confirmProps}>
        {label}
      </AuthenticatorDebounceButton>
    </Box>
  );
};
