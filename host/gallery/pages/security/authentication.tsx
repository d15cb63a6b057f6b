/*
 * Runs the SecurityValidation flow against a made-up service whose behaviour is chosen with
 * buttons. Page holds the choices and flowWith turns them into the three callbacks the flow calls:
 * for the type, for its detail and for validation. Each callback reports its call before it
 * answers, and Page lists those reports at the bottom.
 */
import { Box } from '@component-factory/base';
import { Button, Typography } from '@component-factory/components';
import { type AuthenticationCallbacks, AuthErrorType } from '@vantor/business-kit/authenticator';
import { SecurityValidation } from '@vantor/core/security';
import { AuthenticatorBioType, UserActions } from '@vantor/core/state';
import { useState } from 'react';
import { useDispatch } from 'react-redux';

const TYPES = ['Sms', 'MultiChannelPositions', 'SmsMultiChannelPositions', 'BioSms', 'Bio', 'None', 'Other'];
const SERVICES = ['answers', 'is slow', 'fails'];
/**
 * Props for each layout, spread over SecurityValidation; "in place" adds none.
 */
const LAYOUTS = {
  'in place': {},
  'side by side': { enableHorizontalView: true },
  drawer: { mode: 'drawer' },
  full: { mode: 'full' },
  'on a page': { context: 'web' },
} as const;
const KINDS = Object.values(AuthenticatorBioType);

/** As services fail. */
const refuse = (code: string, errorMessage?: string): never => {
  // Throws an array holding one plain object, not an Error, so a handler has to read the code from
  // the first element.
  throw [{ code, errorMessage }];
};

/** A flow whose service does as chosen. A code of zeros is wrong, and one that begins with 1 is turned down without a word. */
const flowWith = (authenticationType: string, service: string, tell: (what: string) => void): AuthenticationCallbacks => {
  // Reports first, so a call is listed even if it then fails. A slow service waits three seconds
  // and still answers normally; a failing one throws, and the callback that awaits this goes no
  // further.
  const work = async (what: string) => {
    tell(what);
    if (service === 'is slow') await new Promise((resolve) => setTimeout(resolve, 3000));
    if (service === 'fails') refuse(AuthErrorType.ExecutionError);
  };
  return {
    onGetAuthenticationType: async () => {
      await work('Type');
      return { authenticationType };
    },
    onGetAuthenticationDetail: async (type) => {
      await work(`Detail of ${type}`);
      // Every type other than Sms gets the three card positions, if its detail is asked for.
      return type === 'Sms' ? { phoneNumber: '9** *** 412' } : { multiChannelPositions: ['2', '4', '7'] };
    },
    onValidate: async ({ credentialType, result }) => {
      await work(`Operation by ${credentialType}`);
      // The answer sits under the credential's own name: Sms in one place, all other types under
      // MultiChannelPositions.
      const { userAnswer = '' } = credentialType === 'Sms' ? result.Sms : result.MultiChannelPositions;
      // For example, 0000 throws with a message, 1234 returns false and 2345 returns true.
      if (/^0+$/.test(userAnswer)) refuse(AuthErrorType.AuthenticationCodeInvalid, 'O código não está correto');
      return !userAnswer.startsWith('1');
    },
  };
};

type ChoiceProps<T> = { among: readonly T[]; value: T; onChange: (value: T) => void };

const Choice = <T extends string>({ among, value, onChange }: ChoiceProps<T>) => (
  <Box styles={{ flexWrap: 'wrap', gap: 4 }}>
    {among.map((text) => (
      <Button key={text} size="small" appearance={text === value ? 'primary' : 'outline'} onPress={() => onChange(text)}>
        {text}
      </Button>
    ))}
  </Box>
);

/**
 * The key joins type and kind, so changing either remounts the validation and starts the flow
 * afresh. Service, pace and layout aren't part of it: they reach the mounted flow as new props.
 */
export const Page = () => {
  const dispatch = useDispatch();
  const [type, setType] = useState('Sms');
  const [service, setService] = useState('answers');
  const [kind, setKind] = useState<AuthenticatorBioType>(AuthenticatorBioType.None);
  const [pace, setPace] = useState('runs');
  // Closing the drawer sets this back to "in place", which keeps the highlighted button in step
  // with what is shown.
  const [layout, setLayout] = useState<keyof typeof LAYOUTS>('in place');
  // Grows for as long as the page is mounted; a change of type or service doesn't clear it. The
  // updater form keeps reports from late callbacks from overwriting one another.
  const [asked, setAsked] = useState<readonly string[]>([]);
  return (
    <Box styles={{ flexDirection: 'column', gap: 12 }}>
      <Choice among={TYPES} value={type} onChange={setType} />
      <Choice among={SERVICES} value={service} onChange={setService} />
      <Choice
        among={KINDS}
        value={kind}
        onChange={(next) => {
          // The kind goes to the store as well as to local state; the page itself reads only the
          // local copy, for the highlighted button and the key.
          setKind(next);
          dispatch(UserActions.updateAvailableAuthTypes(next));
        }}
      />
      <Choice among={['runs', 'held back']} value={pace} onChange={setPace} />
      <Choice among={['in place', 'side by side', 'drawer', 'full', 'on a page']} value={layout} onChange={setLayout} />
      <SecurityValidation
        key={type + kind}
        {...flowWith(type, service, (what) => setAsked((before) => [...before, what]))}
        showPlaceholder={pace === 'held back'}
        {...LAYOUTS[layout]}
        onDrawerClose={() => setLayout('in place')}
        placeholderDescription="The costs are being worked out"
        secondsToResendMessage={10}
        loadingCredentialTypeComponent={<Typography>The flow’s own view</Typography>}
      />
      <Typography appearance="body-75-02">{`Asked: ${asked.join(', ')}`}</Typography>
    </Box>
  );
};
