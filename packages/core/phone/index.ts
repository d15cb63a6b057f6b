export { describeDevice } from './describeDevice.ts';
export { getMultiplePermissions, getPermission, type PermissionType } from './getPermission.ts';
export { deleteSharedDocuments, sharePdfFile } from './sharePdfFile.ts';
export type { SpeechModule } from './speechModule.ts';
export { useGetVolumePercentage } from './useGetVolumePercentage.ts';
export { useVoiceRecognition } from './useVoiceRecognition.ts';
