export type { PermissionType } from '#phone/getPermission.ts';
export { type PermissionOptions, usePermission } from './usePermission.ts';
export type { OverallPermissionStatus } from './usePermissionStatuses.ts';
