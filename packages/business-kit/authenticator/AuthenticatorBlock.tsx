import { Box } from '@component-factory/base';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { I18nextProvider, useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { OperationStatus } from '#credentials/OperationStatus.ts';
import type { AuthRequestError } from '#credentials/types.ts';
import { CREDENTIAL_TYPE_CONFIG, isBiometric, isTyped } from '#machine/credentialTypes.ts';
import type { SecurityState } from '#machine/SecurityState.ts';
import { useAuthentication } from '#machine/useAuthentication.ts';
import { i18nQx } from '#texts/i18nQx.ts';
import { i18nTvq } from '#texts/i18nTvq.ts';
import { useSetupI18n } from '#texts/useSetupI18n.ts';
import { useAuthenticatorBlockTheme } from '#theme/BusinessUIProvider.tsx';
import { AuthenticatorContainer } from './AuthenticatorContainer.tsx';
import { AuthenticatorModal } from './AuthenticatorModal.tsx';
import { AuthenticatorSegmentedControl } from './AuthenticatorSegmentedControl.tsx';
import { CredentialView } from './CredentialView.tsx';
import { inOneLine } from './inOneLine.ts';
import { Placeholder } from './Placeholder.tsx';
import type { AuthenticatorBlockProps, AuthenticatorLayout, LockIcon } from './types.ts';
import { useArrangement } from './useArrangement.ts';
import { useSmsTitle } from './useSmsTitle.ts';

const useTitle = ({ currentCredentialType: type, availableCredentialTypes = [], authenticationStatus: { Sms } }: SecurityState) => {
  const { t } = useTranslation();
  const smsTitle = useSmsTitle(inOneLine(Sms.phoneNumber));
  if (isBiometric(type)) return t('authenticatorBlock.bio.title');
  if (availableCredentialTypes.length > 1) return t('authenticatorBlock.composableSecurity.title');
  if (type === 'None') return t('authenticatorBlock.none.description');
  if (type === 'MultiChannelPositions') return t('authenticatorBlock.multichannel.title');
  return type === 'Sms' ? smsTitle : t('authenticatorBlock.title');
};

const isAnswered = ({ currentCredentialType: type, authenticationStatus }: SecurityState): boolean => {
  if (!isTyped(type)) return type !== undefined;
  const { userAnswer, detailRequested = false } = authenticationStatus[type];
  return detailRequested && userAnswer?.length === CREDENTIAL_TYPE_CONFIG[type].numberOfPositions;
};

const chooseIcon = ({ currentCredentialType: type }: SecurityState, bioType: LockIcon = 'default'): LockIcon => {
  if (type === 'None') return 'lockStrike';
  return isBiometric(type) ? bioType : 'default';
};

type SwitchedProps = {
  state: SecurityState;
  onSwitch: ReturnType<typeof useAuthentication>['machine']['switchAuthType'];
  children: ReactNode;
};

/** Lets the customer choose between two ways to authenticate. */
const Switched = ({ state, onSwitch, children, ...layout }: SwitchedProps & AuthenticatorLayout) => {
  const { t } = useTranslation();
  const { container } = useAuthenticatorBlockTheme().switchAuthContainer;
  const { isBeside, across } = useArrangement(layout);
  const types = (state.availableCredentialTypes ?? []).filter(isTyped);
  const alignItems = isBeside ? 'flex-start' : across;
  return (
    <Box styles={{ ...container, alignItems }}>
      <AuthenticatorSegmentedControl
        {...layout}
        items={types.map((type) => ({ text: t(CREDENTIAL_TYPE_CONFIG[type].titleI18nKey), onPress: () => onSwitch(type) }))}
        itemActiveIndex={types.findIndex((type) => type === state.currentCredentialType)}
      />
      {children}
    </Box>
  );
};

const Block = (block: AuthenticatorBlockProps) => {
  const { t } = useTranslation();
  const { secondsToResendMessage = 60, showPlaceholder = false, visible = true, context = 'app', insetBottom = 0 } = block;
  const { securityState: state, machine } = useAuthentication({ ...block, secondsToResendMessage, readyToStartAuth: showPlaceholder });
  const [closed, setClosed] = useState<AuthRequestError>();
  const { currentCredentialType: type, availableCredentialTypes = [], operationStatus, requestError, isStuck } = state;
  const title = useTitle(state);
  const isPutAway = block.mode === 'drawer' && !visible;
  useEffect(() => {
    if (isPutAway) machine.dropBioCheck();
  }, [machine, isPutAway]);

  const hasAnswered = isAnswered(state);
  const complete = useEffectEvent(() => block.onComplete?.());
  useEffect(() => {
    if (hasAnswered && isTyped(type)) complete();
  }, [hasAnswered, type]);

  const confirmLabel = block.confirmationButtonText ?? t('authenticatorBlock.confirm');
  if (showPlaceholder) return <Placeholder description={block.placeholderDescription} label={confirmLabel} insetBottom={insetBottom} />;

  /** A code that is touched again after its refusal can be typed over. */
  const confirm = () => {
    Keyboard.dismiss();
    void machine.validateAuthentication();
  };

  const { mode, align, enableHorizontalView, drawerZIndex = 9999, hideTooltipSms, onTalkToUsPress } = block;
  const layout = { mode, align, enableHorizontalView };
  const view = (
    <CredentialView
      block={block}
      settings={{ ...layout, context, drawerZIndex, hideTooltipSms, onTalkToUsPress }}
      state={state}
      machine={machine}
    />
  );
  const pendingLabel = type === 'Sms' ? t('authenticatorBlock.confirm') : confirmLabel;
  return (
    <>
      {!block.onShowCustomModalError && (
        <AuthenticatorModal
          visible={requestError !== undefined && requestError !== closed}
          elevation={mode === 'drawer' ? drawerZIndex + 1 : undefined}
          requestError={requestError}
          onCloseModal={() => setClosed(requestError)}
          onHide={machine.continueAfterError}
        />
      )}
      {(type || isStuck) && (
        <AuthenticatorContainer
          {...layout}
          visible={visible}
          onDrawerClose={block.onDrawerClose}
          drawerZIndex={drawerZIndex}
          authType={type === 'None' ? 'none' : undefined}
          title={title}
          lockIcon={block.lockIcon ?? chooseIcon(state, block.availableBioAuthType)}
          authenticatorComponent={
            availableCredentialTypes.length > 1 ? (
              <Switched {...layout} state={state} onSwitch={machine.switchAuthType}>
                {view}
              </Switched>
            ) : (
              view
            )
          }
          buttons={{
            cancel: block.hideCancelButton ? undefined : { label: t('authenticatorBlock.cancel'), onPress: block.onPressBackButton },
            confirm: {
              label: operationStatus === OperationStatus.Done ? t('authenticatorBlock.done') : pendingLabel,
              disabled: !hasAnswered,
              operationStatus,
              onPress: confirm,
            },
          }}
        />
      )}
    </>
  );
};

/** Has the customer confirm an operation with a code, with biometrics, or with a press alone. */
export const AuthenticatorBlock = (props: AuthenticatorBlockProps) => (
  <I18nextProvider i18n={useSetupI18n({ i18nTvq, i18nQx }).i18n}>
    <Block {...props} />
  </I18nextProvider>
);
