/*
 * Holds the signed-in user and what was learnt about the phone: its biometrics, notifications and
 * permissions. Actions write the state and selectors read it, with defaults for what is absent.
 * `storedUserFields` names the parts that have a check for stored values; the others start from
 * `userInitialState`.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import * as v from 'valibot';
import type { PermissionType } from '#phone/getPermission.ts';
import { given } from '#utilities/given.ts';
import type { AuthenticatorBioType } from './AuthenticatorBioType.ts';
import { BusinessAppSliceName } from './BusinessAppSliceName.ts';
import type { StoredFields } from './StoredFields.ts';
import { type UserInfo, userInfoSchema } from './UserInfo.ts';

export type StoredPermissionStatus = 'granted' | 'blocked';

export interface UserState {
  userInfo: UserInfo;
  /** Amounts are hidden. */
  privacyMode: boolean;
  isNotificationSupported?: boolean;
  availableBioAuthType?: AuthenticatorBioType;
  /** The last answer to each permission that was asked for, by its type. */
  permissionStatus?: Partial<Record<PermissionType, StoredPermissionStatus>>;
}

/**
 * Amounts start hidden, until `updatePrivacyMode` says otherwise.
 */
export const userInitialState: UserState = {
  userInfo: { numCis: '', profileExcludedOperations: [] },
  privacyMode: true,
  isNotificationSupported: true,
};

const userSlice = createSlice({
  name: BusinessAppSliceName.USER,
  initialState: userInitialState,
  reducers: {
    updateUserInfo: (state, { payload }: PayloadAction<UserInfo>) => {
      // Replaces the record instead of merging it, so nothing of an earlier user stays behind in a
      // field that the new record lacks.
      state.userInfo = payload;
    },
    updatePrivacyMode: (state, { payload }: PayloadAction<boolean>) => {
      state.privacyMode = payload;
    },
    updateAvailableAuthTypes: (state, { payload }: PayloadAction<AuthenticatorBioType | undefined>) => {
      state.availableBioAuthType = payload;
    },
    updateNotificationSupported: (state, { payload }: PayloadAction<boolean | undefined>) => {
      // `undefined` is stored as it comes; `selectNotificationSupported` reads it as supported.
      state.isNotificationSupported = payload;
    },
    updatePermissionStatus: (state, { payload }: PayloadAction<{ permissionType: PermissionType; status: StoredPermissionStatus }>) => {
      // Keeps the answers to the other permissions: 'granted' for `geolocation` added to `{
      // readContacts: 'blocked' }` gives both. Before the first answer there is no object yet, and
      // spreading `undefined` adds nothing.
      state.permissionStatus = { ...state.permissionStatus, [payload.permissionType]: payload.status };
    },
  },
});

export const UserActions = userSlice.actions;
export const UserReducer = userSlice.reducer;

const permissionStatus = given(v.picklist(['granted', 'blocked']));

/**
 * `v.object` drops keys that it doesn't list, so a new permission type has to be added here as
 * well, or its stored answer is lost.
 */
export const storedUserFields: StoredFields<UserState> = {
  userInfo: userInfoSchema,
  permissionStatus: v.object({
    readContacts: permissionStatus,
    geolocation: permissionStatus,
    voiceRecognition: permissionStatus,
    microphone: permissionStatus,
  }),
};

/**
 * The user is optional, so the selectors also work on a state without this slice.
 */
type WithUser = { appState: { user?: UserState } };

/**
 * The default counts only when the user is missing, and then amounts are shown.
 */
export const selectPrivacyMode = ({ appState }: WithUser): boolean => appState.user?.privacyMode ?? false;
/**
 * `undefined` until a first permission has been answered or restored.
 */
export const selectPermissionStatus = ({ appState }: WithUser) => appState.user?.permissionStatus;
export const selectNotificationSupported = ({ appState }: WithUser): boolean => appState.user?.isNotificationSupported ?? true;
