import type { StoredFields } from '@vantor/core/state';
import * as v from 'valibot';
import type { NestraState } from './NestraState.ts';

const text = v.optional(v.string());

/** The pictures outlive the module. */
export const storedNestraFields: StoredFields<NestraState> = {
  customImages: v.object({
    vaultCustomImagesById: v.optional(
      v.array(
        v.object({
          id: v.number(),
          vaultCustomImages: v.array(v.object({ vaultId: v.number(), imageId: v.string(), imagePath: v.string() })),
        }),
      ),
    ),
    currentEditVaultCustomImage: v.optional(v.object({ imageId: text, imagePath: text })),
  }),
};
