export { getAvatardById } from '#utilities/getAvatardById.ts';
export { AccountImageHelper } from './AccountImageHelper.ts';
export { getCardImage } from './getCardImage.ts';
export { deleteImagesInCache, keepImagesInCache, readImageInCache, writeImageInCache } from './imageCache.ts';
export { ImageHelper, type PicturedRecord } from './ImageHelper.ts';
export { toImageSource } from './toImageSource.ts';
