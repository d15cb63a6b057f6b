import { useHandler } from '@component-factory/base';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { openSettings, type PermissionStatus, request } from 'react-native-permissions';
import { getPermission, type PermissionType } from '#phone/getPermission.ts';
import { useModalContext } from '#screen-kit/modal/index.ts';
import { useGetPermissionTypeIcons } from './useGetPermissionTypeIcons.ts';
import { type PendingPermission, usePermissionStatuses } from './usePermissionStatuses.ts';

export type PermissionOptions = {
  /** In the order in which the customer is asked for them. */
  permissionTypes: readonly PermissionType[];
  /** A customer who has answered once isn't asked again by this component. */
  uniqueInteraction?: boolean;
  /** The second argument tells that the customer was sent to the phone's settings: the status may change on return. */
  onCloseModalCallback?: (status?: PermissionStatus, hasOpenedSettings?: boolean) => void;
};

/** Explains to the customer why a permission is needed, and has the phone ask for it or opens its settings. */
export const usePermission = ({ permissionTypes, uniqueInteraction = false, onCloseModalCallback }: PermissionOptions) => {
  const { t } = useTranslation();
  const { openModal, closeModal } = useModalContext();
  const icons = useGetPermissionTypeIcons();
  const { permissionStatus, check, rememberAnswer, pendingPermissions } = usePermissionStatuses(permissionTypes);
  const hasUserInteracted = useRef(false);

  const close = useHandler((...outcome: Parameters<NonNullable<typeof onCloseModalCallback>>) => {
    if (uniqueInteraction) hasUserInteracted.current = true;
    closeModal();
    onCloseModalCallback?.(...outcome);
  });

  const askFor = (permission: PendingPermission) => {
    const { type, status } = permission;
    const cancel = () => close(status);
    if (status === 'unavailable') {
      openModal({
        icon: icons[type],
        title: t('chatbot.usePermission.unavailable.title'),
        description: t('chatbot.usePermission.unavailable.description'),
        primaryButton: { label: t('chatbot.usePermission.unavailable.button'), onPress: cancel },
        onPressOverlay: cancel,
      });
      return;
    }
    openModal({
      icon: icons[type],
      title: t(`chatbot.usePermission.${type}.${status}.title`),
      description: t(`chatbot.usePermission.${type}.${status}.description`),
      primaryButton: { label: t(`chatbot.usePermission.continue.${status}`), onPress: () => void goOnWith(permission) },
      secondaryButton: { label: t('chatbot.usePermission.cancel'), onPress: cancel },
      onPressOverlay: cancel,
    });
  };

  const goOnWith = async ({ type, status }: PendingPermission) => {
    const isBlocked = status === 'blocked';
    await (isBlocked ? openSettings() : request(getPermission(type)));
    const overall = await check();
    rememberAnswer(type);
    const next = pendingPermissions().find((pending) => pending.type !== type);
    if (next && overall !== 'granted') askFor(next);
    else close(overall, isBlocked);
  };

  const openRequestPermissions = useHandler(async () => {
    if (uniqueInteraction && hasUserInteracted.current) return;
    const overall = permissionStatus ?? (await check());
    const [next] = pendingPermissions();
    if (next) askFor(next);
    else onCloseModalCallback?.(overall, false);
  });

  return { openRequestPermissions, permissionStatus, hasUserInteracted };
};
