import { Box, useBreakpoint } from '@component-factory/base';
import { ComposableTypography } from '@component-factory/components';
import { useAuthenticatorBlockTheme } from '#theme/BusinessUIProvider.tsx';
import { AuthenticatorPhoneNumberLink } from './AuthenticatorPhoneNumberLink.tsx';
import { CodeEntry, type CodeEntryProps } from './CodeEntry.tsx';
import { HelpTooltip, type HelpTooltipProps } from './HelpTooltip.tsx';
import { Note, type NoteProps } from './Note.tsx';
import { SmsAlert } from './SmsAlert.tsx';
import type { AuthenticatorBlockProps, AuthenticatorLayout, LabelledAction } from './types.ts';
import { useArrangement } from './useArrangement.ts';

/** What every view of a block is given. */
export type ViewSettings = AuthenticatorLayout &
  Pick<AuthenticatorBlockProps, 'context' | 'drawerZIndex' | 'hideTooltipSms' | 'onTalkToUsPress'>;

type AuthenticatorComponentProps = ViewSettings & {
  authType: 'sms' | 'multichannel' | 'bio' | 'none';
  description?: string;
  input?: CodeEntryProps;
  /** For a customer to whom the number doesn't belong. */
  link?: LabelledAction;
  note?: NoteProps;
  tooltip?: HelpTooltipProps;
  phoneNumber?: string;
};

/** What the customer reads, types and may press for one way to authenticate. */
export const AuthenticatorComponent = ({
  authType,
  description,
  input,
  link,
  note,
  tooltip,
  phoneNumber,
  context = 'app',
  drawerZIndex,
  hideTooltipSms = false,
  onTalkToUsPress,
  ...layout
}: AuthenticatorComponentProps) => {
  const theme = useAuthenticatorBlockTheme();
  const isDesktop = useBreakpoint() === 'desktop';
  const { isBeside, across } = useArrangement(layout);
  const { align = 'center' } = layout;
  const phoneLink = authType === 'sms' && context === 'app' && !isDesktop ? link : undefined;
  return (
    <Box styles={{ flexDirection: 'column', justifyContent: 'space-between', alignSelf: isBeside ? 'flex-start' : across, width: '100%' }}>
      <Box
        styles={{ alignItems: 'center' }}
        sx={{ pt: description ? 'xxxSmall' : undefined, pb: authType === 'none' ? undefined : phoneLink ? 'micro' : 'xSmall' }}
      >
        {description && (
          <Box styles={{ flex: 1 }}>
            <ComposableTypography text={description} textAlign={isBeside ? 'left' : align} {...theme.description} />
          </Box>
        )}
        {description && tooltip && context === 'web' && !hideTooltipSms && <HelpTooltip {...tooltip} />}
      </Box>
      {phoneLink && (
        <AuthenticatorPhoneNumberLink
          link={phoneLink}
          phoneNumber={phoneNumber}
          onTalkToUsPress={onTalkToUsPress}
          drawerZIndex={drawerZIndex}
        />
      )}
      {input && (
        <Box styles={isBeside ? { justifyContent: 'space-between' } : { flexDirection: 'column', alignItems: across }}>
          <Box
            styles={{ maxWidth: '100%' }}
            sx={{ mt: input.isSecret ? 'micro' : undefined, ...(isBeside ? { mr: 'xSmall' } : { mb: 'xSmall' }) }}
          >
            <CodeEntry {...input} />
          </Box>
          {note && <Note {...layout} {...note} />}
        </Box>
      )}
      {theme.alert && authType === 'sms' && (
        <SmsAlert look={theme.alert.title} align={align} onTalkToUsPress={context === 'app' ? onTalkToUsPress : undefined} />
      )}
    </Box>
  );
};
