import type { IconForm } from '@component-factory/base';
import { Audio, MicOn, PinLocation, UserGroup } from '@component-factory/icons/aurelle';
import { Mic, PinLocation as PinLocationQx } from '@component-factory/icons/solenne';
import type { PermissionType } from '#phone/getPermission.ts';
import { createMultiAppHook } from '#screen-kit/brand/index.ts';

type PermissionTypeIcons = Readonly<Record<PermissionType, IconForm>>;

/** What stands for each permission in the modal that asks for it. */
export const useGetPermissionTypeIcons = createMultiAppHook({
  tvq: (): PermissionTypeIcons => ({
    readContacts: UserGroup.Fill,
    geolocation: PinLocation.Fill,
    voiceRecognition: Audio.Fill,
    microphone: MicOn.Fill,
  }),
  qx: (): PermissionTypeIcons => ({
    readContacts: UserGroup.Fill,
    geolocation: PinLocationQx.Fill,
    voiceRecognition: Audio.Fill,
    microphone: Mic.Outline,
  }),
});
