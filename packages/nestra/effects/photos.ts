import { call, type Worker } from '@vantor/core/effects';
import { deleteImagesInCache, keepImagesInCache } from '@vantor/core/screen-kit/images';
import { UserActions } from '@vantor/core/state';
import { difference } from 'es-toolkit';
import { fork, take } from 'redux-saga/effects';
import type { CustomImages } from '#state/NestraState.ts';
import { select } from './select.ts';

/** The files of the goals' photos. What the customer has chosen in a form belongs to no goal yet. */
const filesOf = (images?: CustomImages): string[] =>
  (images?.vaultCustomImagesById ?? []).flatMap(({ vaultCustomImages }) => vaultCustomImages.map(({ imagePath }) => imagePath));

/** A photo leaves the device when another one takes its place, when it is dropped, and with its customer. */
export function* deleteDroppedPhotos(): Worker {
  let before: CustomImages | undefined;
  while (true) {
    yield take('*');
    const now = yield* select(({ appState }) => appState.nestra.customImages);
    if (now !== before) yield fork(deleteImagesInCache, difference(filesOf(before), filesOf(now)));
    before = now;
  }
}

/** As the module opens, not when the host tells more of its customer: the photos that no goal has got. */
export function* deleteUnsavedPhotos(): Worker {
  yield take(UserActions.updateUserInfo.match);
  const images = yield* select(({ appState }) => appState.nestra.customImages);
  yield* call(keepImagesInCache, filesOf(images));
}
