import { Images } from '@component-factory/theme-aurelle/assets';

/** The pictures of the account groups. An account of several groups shows that of the first one here. */
export const groupPictures = new Map([
  [1, Images.ImgDisplay3],
  [1009, Images.ImgDisplay1],
  [2, Images.ImgDisplay2],
  [3, Images.ImgDisplay6],
  [95, Images.ImgDisplay1],
  [91, Images.ImgDisplay5],
  [92, Images.ImgDisplay5],
  [93, Images.ImgDisplay5],
  [94, Images.ImgDisplay5],
]);

export const getAvatardById = (groupId?: number) => groupPictures.get(groupId ?? 0) ?? Images.ImgDisplay3;
