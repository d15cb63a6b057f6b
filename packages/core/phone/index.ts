export { getMultiplePermissions, getPermission, type PermissionType } from './getPermission.ts';
export { sharePdfFile } from './sharePdfFile.ts';
