import type { AuthenticatorBioType, UserInfo } from '@vantor/core/state';

/** What a flow starts with; each flow reads its own. */
export type AdditionalProps = {
  dmm?: { accountId?: string; transactionId?: string; contextId?: string };
  bottomBarHeight?: number;
  chatbot?: { contextBlockId?: string; contextMessage?: string; isChatbotFirstStart?: boolean };
  isChatbotFirstStart?: boolean;
  pushNotification?: { serviceId?: string; conversationId?: string; notificationId?: string };
  nestra?: { accountNumber?: string; vaultId?: number | string; accountId?: string };
};

/** How the host opens the module. */
export type NativeLaunchProps = {
  /** A code of `NativeAppFlow`. */
  flow?: string;
  userInfo?: UserInfo;
  isPrivate?: boolean;
  AuthType?: AuthenticatorBioType;
  additionalProps?: AdditionalProps;
  isBottomBarHidden?: boolean;
  isNotificationSupported?: boolean;
};
