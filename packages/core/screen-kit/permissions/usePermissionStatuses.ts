import { Platform, useHandler } from '@component-factory/base';
import { useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { checkMultiple, type PermissionStatus } from 'react-native-permissions';
import { useStore } from 'react-redux';
import { diagnose, errorText } from '#bridges/diagnostics.ts';
import { getMultiplePermissions, getPermission, type PermissionType } from '#phone/getPermission.ts';
import { type CoreRootState, selectPermissionStatus, type StoredPermissionStatus, UserActions } from '#state/index.ts';

export type OverallPermissionStatus = Extract<PermissionStatus, 'granted' | 'denied' | 'blocked'>;

/** Of an unavailable one the customer is only told. */
export type PendingPermission = { type: PermissionType; status: 'denied' | 'blocked' | 'unavailable' };

const isGranted = (status: PermissionStatus) => status === 'granted' || status === 'limited';

/** A phone that lacks one of these hears nothing; without the others there is still something to show. */
const isForSpeech = (type: PermissionType) => type === 'microphone' || type === 'voiceRecognition';

const overallOf = (statuses: readonly PermissionStatus[]): OverallPermissionStatus =>
  (['blocked', 'denied'] as const).find((status) => statuses.includes(status)) ?? 'granted';

/** What the phone says of some permissions; it is asked again whenever the customer comes back to the app. */
export const usePermissionStatuses = (types: readonly PermissionType[]) => {
  const store = useStore<CoreRootState>();
  const latest = useRef<Partial<Record<PermissionType, PermissionStatus>>>({});
  const [permissionStatus, setPermissionStatus] = useState<OverallPermissionStatus>();

  const save = (permissionType: PermissionType, status: StoredPermissionStatus) =>
    store.dispatch(UserActions.updatePermissionStatus({ permissionType, status }));

  /** Android forgets that it won't ask again. The store remembers it until the phone says that the customer has agreed. */
  const statusOf = (type: PermissionType, answer: PermissionStatus): PermissionStatus => {
    if (!Platform.is('android') || selectPermissionStatus(store.getState())?.[type] !== 'blocked') return answer;
    if (!isGranted(answer)) return 'blocked';
    save(type, 'granted');
    return answer;
  };

  const check = useHandler(async (): Promise<OverallPermissionStatus> => {
    const answers = await checkMultiple(getMultiplePermissions(types));
    latest.current = Object.fromEntries(types.map((type) => [type, statusOf(type, answers[getPermission(type)])]));
    const isDeaf = types.some((type) => isForSpeech(type) && latest.current[type] === 'unavailable');
    const overall = isDeaf ? 'blocked' : overallOf(Object.values(answers));
    setPermissionStatus(overall);
    return overall;
  });

  useEffect(() => {
    const checkNow = () => {
      check().catch((error: unknown) => {
        diagnose('The permissions could not be checked', errorText(error));
        setPermissionStatus((known) => known ?? 'blocked'); // nobody waits for an answer that won't come
      });
    };
    checkNow();
    const subscription = AppState.addEventListener('change', checkNow);
    return () => subscription.remove();
  }, [check]);

  /** After the customer was asked: who refuses an Android phone is sent to its settings the next time. */
  const rememberAnswer = (type: PermissionType) => {
    const status = latest.current[type];
    if (!Platform.is('android') || !status || status === 'unavailable') return;
    save(type, isGranted(status) ? 'granted' : 'blocked');
    if (!isGranted(status)) latest.current = { ...latest.current, [type]: 'blocked' };
  };

  /** What the customer is still to be asked for, as of the latest check. */
  const pendingPermissions = (): PendingPermission[] =>
    types.flatMap((type) => {
      const status = latest.current[type];
      const isPending = status === 'denied' || status === 'blocked' || (status === 'unavailable' && isForSpeech(type));
      return isPending ? { type, status } : [];
    });

  return { permissionStatus, check, rememberAnswer, pendingPermissions };
};
