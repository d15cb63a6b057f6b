import { createIcon } from '@component-factory/base/icon';
import tagSimpleFill from '@phosphor-icons/core/assets/fill/tag-simple-fill.svg';
import cross from '@phosphor-icons/core/assets/bold/x-bold.svg';
import tagSimpleOutline from '@phosphor-icons/core/assets/light/tag-simple-light.svg';
import { scaled } from '#artwork/transform.ts';

export const TagExclude = createIcon('TagExclude', 24, {
  fill: tagSimpleFill + scaled(cross, 0.45, 11, 12),
  outline: tagSimpleOutline + scaled(cross, 0.45, 11, 12),
});
