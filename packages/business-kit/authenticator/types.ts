import type { BoxMeasurement } from '@component-factory/base';
import type { ReactNode } from 'react';
import type { AuthenticatorBioType } from '#credentials/AuthenticatorBioType.ts';
import type { OperationStatus } from '#credentials/OperationStatus.ts';
import type { AuthenticationCallbacks } from '#credentials/types.ts';

/** In its place, in a drawer, or as high as what holds it. */
export type AuthenticatorMode = 'default' | 'drawer' | 'full';
export type LockIcon = 'default' | 'lockStrike' | 'lockSvg' | Exclude<AuthenticatorBioType, 'none'> | 'none';
export type LabelledAction = { label: string; onPress?: () => void; disabled?: boolean };

export type AuthenticatorButtonRecords = {
  cancel?: LabelledAction;
  confirm: LabelledAction & { operationStatus: OperationStatus };
};

/** What decides how the parts are laid out. */
export type AuthenticatorLayout = {
  mode?: AuthenticatorMode;
  /** Centred without it. */
  align?: 'left' | 'center' | 'right';
  /** On a wide screen title, code and buttons stand side by side. */
  enableHorizontalView?: boolean;
};

export type AuthenticatorBlockProps = AuthenticationCallbacks &
  AuthenticatorLayout & {
    availableBioAuthType?: AuthenticatorBioType;
    secondsToResendMessage?: number;
    /** Each code takes the place of the one before, also where the customer may choose between two ways. */
    hasOneCode?: boolean;
    /** Shows a disabled button, and asks for nothing yet. */
    showPlaceholder?: boolean;
    placeholderDescription?: string;
    /** Where no SMS code is typed; that view has its own. */
    confirmationButtonText?: string;
    hideCancelButton?: boolean;
    onPressBackButton?: () => void;
    /** In place of the view for operations that need no authentication. */
    credentialTypeNoneComponent?: ReactNode;
    /** For a way to authenticate that the block has no view for. */
    loadingCredentialTypeComponent?: ReactNode;
    /** Of the screen that holds the block. */
    insetBottom?: number;
    helpPhoneNumber?: string;
    /** Without it nothing offers to talk. */
    onTalkToUsPress?: () => void;
    onPressPhoneNumberIncorrect?: () => void;
    hideLinkPhoneNumber?: boolean;
    hideTooltipSms?: boolean;
    /** Without it no help with the code is offered. */
    onPressMultiChannelCodeHelp?: () => void;
    /** Told where the code entry stands in the window. */
    onFocus?: (layout: BoxMeasurement) => void;
    /** The code is complete: it is the moment to confirm. */
    onComplete?: () => void;
    /** Of the drawer, in the mode of that name. */
    visible?: boolean;
    onDrawerClose?: () => void;
    drawerZIndex?: number;
    /** Whether the customer has the bank's app or its pages in front of them. */
    context?: 'app' | 'web';
    lockIcon?: LockIcon;
  };
