import { getAvatardById, groupPictures } from '#utilities/getAvatardById.ts';

/** The default picture of an account that is in several groups. */
export const getAccountPicture = (groupIds: readonly number[] = []) =>
  getAvatardById([...groupPictures.keys()].find((groupId) => groupIds.includes(groupId)));
