export { AuthenticatorBioType } from './AuthenticatorBioType.ts';
export { BusinessAppSliceName } from './BusinessAppSliceName.ts';
export type { CoreRootState, CoreStore } from './CoreRootState.ts';
export { InterfaceActions, interfaceInitialState, InterfaceReducer, type InterfaceState } from './interface.ts';
export { isSameCustomer } from './isSameCustomer.ts';
export { LogActions, logInitialState, LogReducer, type LogState, storedLogFields } from './log.ts';
export {
  selectNotificationSupported,
  selectPermissionStatus,
  selectPrivacyMode,
  type StoredPermissionStatus,
  storedUserFields,
  UserActions,
  userInitialState,
  UserReducer,
  type UserState,
} from './user.ts';
export type { StoredFields } from './StoredFields.ts';
export { unchanged } from './unchanged.ts';
export { type UserInfo, userInfoSchema } from './UserInfo.ts';
export { waitForActionWhen } from './waitForActionWhen.ts';
