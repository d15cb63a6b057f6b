import { createIcon } from '@component-factory/base/icon';
import tagSimpleFill from '@phosphor-icons/core/assets/fill/tag-simple-fill.svg';
import plus from '@phosphor-icons/core/assets/bold/plus-bold.svg';
import tagSimpleOutline from '@phosphor-icons/core/assets/light/tag-simple-light.svg';
import { scaled } from '#artwork/transform.ts';

export const TagAdd = createIcon('TagAdd', 24, {
  fill: tagSimpleFill + scaled(plus, 0.45, 11, 12),
  outline: tagSimpleOutline + scaled(plus, 0.45, 11, 12),
});
