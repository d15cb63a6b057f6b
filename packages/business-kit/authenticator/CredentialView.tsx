import { Box } from '@component-factory/base';
import { escapeMarkup, Link } from '@component-factory/components';
import { useTranslation } from 'react-i18next';
import { AuthenticatorBioType } from '#credentials/AuthenticatorBioType.ts';
import type { AuthenticationMachine } from '#machine/AuthenticationMachine.ts';
import { CREDENTIAL_TYPE_CONFIG, isBiometric } from '#machine/credentialTypes.ts';
import type { SecurityState } from '#machine/SecurityState.ts';
import { useAuthenticatorBlockTheme } from '#theme/BusinessUIProvider.tsx';
import { AuthenticatorComponent, type ViewSettings } from './AuthenticatorComponent.tsx';
import { inOneLine } from './inOneLine.ts';
import { toClock } from './toClock.ts';
import type { AuthenticatorBlockProps } from './types.ts';
import { useSmsTitle } from './useSmsTitle.ts';

type CredentialViewProps = {
  block: AuthenticatorBlockProps;
  settings: ViewSettings;
  state: SecurityState;
  machine: AuthenticationMachine;
};

/** A single way to authenticate needs no description where the brand says so. */
const useHasDescription = ({ availableCredentialTypes = [] }: SecurityState) => {
  const { hideDescription } = useAuthenticatorBlockTheme();
  return availableCredentialTypes.length > 1 || !hideDescription;
};

const SmsView = ({ block, settings, state, machine }: CredentialViewProps) => {
  const { t } = useTranslation();
  const hasDescription = useHasDescription(state);
  const { userAnswer, secondsLeftToEnableResend, detailRequested } = state.authenticationStatus.Sms;
  const phoneNumber = inOneLine(state.authenticationStatus.Sms.phoneNumber);
  const title = useSmsTitle(phoneNumber);
  const { numberOfPositions, gap } = CREDENTIAL_TYPE_CONFIG.Sms;
  const resend = { label: t('authenticatorBlock.sms.resend'), disabled: state.pending.includes('Sms'), onPress: machine.resendSms };
  const waiting = { text: t('authenticatorBlock.sms.timing', { time: toClock(secondsLeftToEnableResend) }) };
  const over = { text: t('authenticatorBlock.sms.notReceived'), isNews: true, link: resend };
  return (
    <AuthenticatorComponent
      {...settings}
      authType="sms"
      phoneNumber={phoneNumber}
      description={
        hasDescription && phoneNumber ? t('authenticatorBlock.sms.description', { labelToDisplay: escapeMarkup(phoneNumber) }) : undefined
      }
      link={
        phoneNumber && !block.hideLinkPhoneNumber
          ? { label: t('authenticatorBlock.sms.notNumber'), onPress: block.onPressPhoneNumberIncorrect }
          : undefined
      }
      input={{
        name: title,
        length: numberOfPositions,
        gap,
        value: userAnswer,
        onChange: machine.updateSmsUserAnswer,
        onFocus: block.onFocus,
      }}
      tooltip={{
        title: t('authenticatorBlock.sms.toolTipTitle'),
        description: t('authenticatorBlock.sms.toolTipDescription', { helpPhoneNumber: block.helpPhoneNumber ?? '' }),
      }}
      note={detailRequested ? (secondsLeftToEnableResend > 0 ? waiting : over) : undefined}
    />
  );
};

const MultiChannelView = ({ block, settings, state, machine }: CredentialViewProps) => {
  const { t } = useTranslation();
  const hasDescription = useHasDescription(state);
  const { multiChannelPositions: positions = [], userAnswer } = state.authenticationStatus.MultiChannelPositions;
  const { numberOfPositions, gap } = CREDENTIAL_TYPE_CONFIG.MultiChannelPositions;
  if (positions.length < numberOfPositions) return null;
  const { onPressMultiChannelCodeHelp: onPress } = block;
  return (
    <AuthenticatorComponent
      {...settings}
      authType="multichannel"
      description={hasDescription ? t('authenticatorBlock.multichannel.description') : undefined}
      input={{
        name: `${t('authenticatorBlock.multichannel.title')} ${positions.join(', ')}`,
        length: numberOfPositions,
        gap,
        value: userAnswer,
        onChange: machine.updateMultiChannelUserAnswer,
        onFocus: block.onFocus,
        renderLabel: (index) => positions[index] ?? '',
        isSecret: true,
      }}
      note={
        onPress && {
          text: t('authenticatorBlock.multichannel.dontKnow'),
          link: { label: t('authenticatorBlock.multichannel.linkAskHere'), onPress },
        }
      }
    />
  );
};

const BioView = ({ block: { availableBioAuthType = AuthenticatorBioType.GenericBio }, settings }: CredentialViewProps) => {
  const { t } = useTranslation();
  const kind = availableBioAuthType === AuthenticatorBioType.None ? AuthenticatorBioType.GenericBio : availableBioAuthType;
  return <AuthenticatorComponent {...settings} authType="bio" description={t(`authenticatorBlock.bio.${kind}`)} />;
};

const NoneView = ({ block, settings }: CredentialViewProps) => {
  const { t } = useTranslation();
  const { hideDescription } = useAuthenticatorBlockTheme();
  const description = hideDescription ? undefined : t('authenticatorBlock.confirmOperationWithoutAuthorization');
  return (
    <Box styles={{ width: '100%', flexDirection: 'column', alignItems: 'center', justifyContent: 'center' }}>
      {block.credentialTypeNoneComponent ?? <AuthenticatorComponent {...settings} authType="none" description={description} />}
    </Box>
  );
};

/** The way on when the service doesn't say what it needs. */
const TryAgainView = ({ state, machine }: CredentialViewProps) => {
  const { t } = useTranslation();
  return (
    <Box styles={{ justifyContent: 'center' }} sx={{ pv: 'small' }}>
      <Link
        size="large"
        middleContent={t('authenticatorBlock.error.tryAgain')}
        disabled={state.pending.length > 0}
        onPress={machine.askAgain}
      />
    </Box>
  );
};

/** What the customer has to do for the current way to authenticate. */
export const CredentialView = (props: CredentialViewProps) => {
  const { isStuck, currentCredentialType: type } = props.state;
  if (isBiometric(type)) return <BioView {...props} />;
  if (isStuck) return <TryAgainView {...props} />;
  if (type === 'Sms') return <SmsView {...props} />;
  if (type === 'MultiChannelPositions') return <MultiChannelView {...props} />;
  if (type === 'None') return <NoneView {...props} />;
  return props.block.loadingCredentialTypeComponent;
};
